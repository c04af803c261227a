import { isAxiosError } from 'axios';

import { I18n } from '@/localisation/I18n';
import { isAndroid } from './os';

/** A picture on the device, as the picker or a download gives it. */
export interface PictureFile {
  path: string;
  /** The name to send it under. */
  filename?: string;
}

/** In pixels: an upright 3:4 picture. */
export const PICTURE_DIMENSIONS = { width: 1200, height: 1600 };
/** One half of a collage. */
export const COLLAGE_DIMENSIONS = { width: 600, height: 1600 };

/** The address under which an image view finds a local file; what is an address already stays as it is. */
export const getImageUri = (path: string) => (isAndroid && path.startsWith('/') ? `file://${path}` : path);

/** A browser calls its local files "blob:". */
export const isLocalFile = (address: string) => /^(file:\/\/|blob:)/.test(address);

/** What to tell her of an upload that failed. */
export function getPictureUploadErrorMessage(error: unknown): string {
  const statusCode = isAxiosError<{ statusCode?: number }>(error) ? error.response?.data?.statusCode : undefined;
  if (statusCode === 413) return I18n.t('app.fileTooLarge');
  if (statusCode === 415) return I18n.t('app.wrongFileType');
  return I18n.t('app.fetchError');
}
