import { launchCameraAsync, launchImageLibraryAsync, type ImagePickerResult } from 'expo-image-picker';

export interface PickedPicture {
  path: string;
  filename?: string;
}

export interface LibraryOptions {
  /** Lets her choose several at once. */
  multiple?: boolean;
  /** With `multiple`: how many at most. */
  maxFiles?: number;
}

/** Nothing when the picker was closed without a choice. */
const read = ({ assets }: ImagePickerResult): PickedPicture[] | undefined =>
  assets?.map(({ uri, fileName }) => ({ path: uri, filename: fileName ?? undefined }));

/** The phone's camera and photo library; in a browser both are a file input. */
export const picturePicker = {
  takePicture: async () => read(await launchCameraAsync({ mediaTypes: 'images' })),
  choosePictures: async ({ multiple = false, maxFiles = 0 }: LibraryOptions = {}) => {
    const options = { allowsMultipleSelection: multiple, selectionLimit: multiple ? maxFiles : 1, orderedSelection: true };
    const pictures = read(await launchImageLibraryAsync({ mediaTypes: 'images', ...options }));
    // Browsers and older phones let her choose more than asked for.
    return pictures?.slice(0, multiple && maxFiles ? maxFiles : undefined);
  },
};
