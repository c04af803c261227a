export interface PictureSource {
  uri?: string;
  headers?: Record<string, string>;
}

export type UsePictureSource = (source: PictureSource) => PictureSource | null;

/** What an image view shows for a picture that is requested with headers; null while it is on its way. */
export const usePictureSource: UsePictureSource = (source) => source;
