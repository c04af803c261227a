import { I18n } from '@/localisation/I18n';
import { type LibraryOptions, picturePicker } from '@/platform/picturePicker';
import { beginWait } from '../dialogs/underLoader';

export const beginProcessing = () => beginWait({ message: I18n.t('progressPictures.processing') });

/**
 * Shows a loader and opens the photo library over it. After the library has closed, iOS may still have to fetch a photo from
 * iCloud. The loader stays until the photo is there.
 */
export async function choosePictures(options?: LibraryOptions) {
  const endWait = beginProcessing();
  const pictures = await picturePicker.choosePictures(options).finally(endWait);
  return endWait() ? pictures : undefined;
}
