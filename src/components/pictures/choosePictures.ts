import { I18n } from '@/localisation/I18n';
import { type LibraryOptions, picturePicker } from '@/platform/picturePicker';
import { beginWait } from '../dialogs/underLoader';

export const beginProcessing = () => beginWait({ message: I18n.t('progressPictures.processing') });

/** The loader stands beneath the library: an iPhone closes that before it has fetched a photo from iCloud. */
export async function choosePictures(options?: LibraryOptions) {
  const endWait = beginProcessing();
  const pictures = await picturePicker.choosePictures(options).finally(endWait);
  return endWait() ? pictures : undefined;
}
