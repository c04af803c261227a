import { launchCameraAsync, launchImageLibraryAsync, type ImagePickerAsset, type ImagePickerResult } from 'expo-image-picker';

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

/** The phone's camera and photo library; in a browser both are a file input. */
export const picturePicker = {
  /** Only once she has allowed it. */
  takePicture: async () => read(await launchCameraAsync({ mediaTypes: 'images', exif: true })),
  choosePictures: async ({ multiple = false, maxFiles = 0 }: LibraryOptions = {}) => {
    const options = { allowsMultipleSelection: multiple, selectionLimit: multiple ? maxFiles : 1, orderedSelection: true };
    const pictures = read(await launchImageLibraryAsync({ mediaTypes: 'images', exif: true, ...options }));
    // Browsers and older phones let her choose more than asked for.
    return pictures?.slice(0, multiple && maxFiles ? maxFiles : undefined);
  },
};
