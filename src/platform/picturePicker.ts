import {
  getPendingResultAsync,
  type ImagePickerAsset,
  type ImagePickerResult,
  launchCameraAsync,
  launchImageLibraryAsync,
} from 'expo-image-picker';

export interface PickedPicture {
  path: string;
  filename?: string;
  /** When it was taken, where the picture tells. */
  takenAt?: Date;
}

export interface LibraryOptions {
  /** Lets her choose several at once. */
  multiple?: boolean;
  /** With `multiple`: how many at most. */
  maxFiles?: number;
}

/** A camera writes "2024:03:05 07:10:00" into its pictures; of a browser's file only its last change is known. */
function readDate({ exif, file }: ImagePickerAsset): Date | undefined {
  const [, day, time] = /^(\d{4}:\d\d:\d\d) (\d\d:\d\d:\d\d)/.exec(String(exif?.DateTimeOriginal ?? exif?.DateTime)) ?? [];
  const date = day ? new Date(`${day.replaceAll(':', '-')}T${time}`) : new Date(file?.lastModified ?? NaN);
  return Number.isNaN(date.getTime()) ? undefined : date;
}

/** Nothing when the picker was closed without a choice. */
const read = ({ assets }: ImagePickerResult): PickedPicture[] | undefined =>
  assets?.map((asset) => ({ path: asset.uri, filename: asset.fileName ?? undefined, takenAt: readDate(asset) }));

/** The picker names a camera's file by itself; what she chose from the library has its own name. */
const isFromCamera = ({ filename }: PickedPicture) => /^[\da-f]{8}(-[\da-f]{4}){3}-[\da-f]{12}\./.test(filename ?? '');

/** The phone's camera and photo library; in a browser both are a file input. */
export const picturePicker = {
  /** Only once she has allowed it. */
  takePicture: async () => read(await launchCameraAsync({ mediaTypes: 'images', exif: true })),
  /** Android can end the app while the camera is open: the next start is told of the photo, once. */
  findLostPhoto: async () => {
    const result = await getPendingResultAsync();
    return result && 'assets' in result ? read(result)?.find(isFromCamera) : undefined;
  },
  choosePictures: async ({ multiple = false, maxFiles = 0 }: LibraryOptions = {}) => {
    const options = { allowsMultipleSelection: multiple, selectionLimit: multiple ? maxFiles : 1, orderedSelection: true };
    const pictures = read(await launchImageLibraryAsync({ mediaTypes: 'images', exif: true, ...options }));
    // Browsers and older phones let her choose more than asked for.
    return pictures?.slice(0, multiple && maxFiles ? maxFiles : undefined);
  },
};
