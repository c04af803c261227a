import { shrinkPicture } from './pictureEditor';
import type { PictureFiles } from './pictureFiles';

/** The picture folder of a page lasts as long as the page: the address of each file by its name. */
const files = new Map<string, string>();

async function remove(name: string) {
  URL.revokeObjectURL(files.get(name) ?? '');
  files.delete(name);
}

export const pictureFiles: PictureFiles = {
  async download(address, name, headers) {
    const response = await fetch(address, { headers });
    if (!response.ok) throw new Error(`The download was answered with status ${response.status}.`);
    const path = URL.createObjectURL(await response.blob());
    await remove(name);
    files.set(name, path);
    return path;
  },
  remove,
  async discard(paths) {
    paths.forEach((path) => URL.revokeObjectURL(path));
  },
  async saveToLibrary(path, album = 'picture') {
    const picture = await (await fetch(path)).blob();
    // A copy of its own, as the caller may remove the file while the browser still writes it; and always a photo.
    const copy = picture.type === 'image/jpeg' ? URL.createObjectURL(picture) : (await shrinkPicture(path, Infinity)).path;
    const link = document.createElement('a');
    link.href = copy;
    link.download = `${album}.jpg`;
    link.click();
    setTimeout(() => URL.revokeObjectURL(copy), 60_000);
  },
};
