import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';

export interface EditedPicture {
  path: string;
  width: number;
  height: number;
}

interface Size {
  width: number;
  height: number;
}

const JPEG = { format: SaveFormat.JPEG, compress: 0.85 };

/** Writes the picture anew as an upright JPEG that is at most `longestSide` wide and high. */
export async function shrinkPicture(path: string, longestSide: number): Promise<EditedPicture> {
  const original = await ImageManipulator.manipulate(path).renderAsync();
  const { width, height } = original;
  const scale = longestSide / Math.max(width, height);
  const picture =
    scale < 1
      ? await ImageManipulator.manipulate(original)
          .resize({ width: Math.round(width * scale), height: Math.round(height * scale) })
          .renderAsync()
      : original;
  const { uri, ...size } = await picture.saveAsync(JPEG);
  return { path: uri, width: size.width, height: size.height };
}

/** Cuts out a part, in pixels of the picture; with `size` the part is scaled to it. */
export async function cutPicture(path: string, part: Size & { x: number; y: number }, size?: Size): Promise<EditedPicture> {
  const { x, y, width, height } = part;
  const cut = ImageManipulator.manipulate(path).crop({ originX: x, originY: y, width, height });
  const picture = await (size ? cut.resize(size) : cut).renderAsync();
  const { uri, ...saved } = await picture.saveAsync(JPEG);
  return { path: uri, width: saved.width, height: saved.height };
}
