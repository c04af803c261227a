import type { PictureFile } from '@/utils/images';

/** Left and right. */
export type Side = 0 | 1;

/** One side of the collage being made. It has a picture when it has a path. */
export interface CollageSlot {
  /** The label, as it will be printed. */
  date: string;
  from: '' | 'camera' | 'library' | 'progress_pictures';
  /** Uncropped, for cropping again. */
  originalImagePath: string;
  path: string;
  /** The picture's own date: the date picker opens on it. */
  rawDate: Date | null;
  /** What is sent. */
  image: PictureFile | null;
}

export const EMPTY_SLOT: CollageSlot = {
  date: '',
  from: '',
  originalImagePath: '',
  path: '',
  rawDate: null,
  image: null,
};
