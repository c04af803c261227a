import { discardPictures } from '@/api/pictureDownloads';
import { I18n } from '@/localisation/I18n';
import { type EditedPicture, shrinkPicture } from '@/platform/pictureEditor';
import type { PictureFile } from '@/utils/images';
import { useDialog } from '../dialogs/useDialog';
import { useModal } from '../modals/useModal';
import { CropPicture, type CropProps } from './CropPicture';

const LONGEST_SIDE = 1920;

export function usePictureCropper() {
  const { openModal } = useModal();
  const { openLoader, closeLoader } = useDialog();

  /** Answers copies that are small enough to send, and always JPEGs. */
  const preparePictures = async (pictures: PictureFile[]): Promise<(PictureFile & EditedPicture)[]> => {
    openLoader({ message: I18n.t('progressPictures.processing') });
    const shrink = async (picture: PictureFile) => ({
      ...picture,
      ...(await shrinkPicture(picture.path, LONGEST_SIDE)),
    });
    return Promise.all(pictures.map(shrink)).finally(closeLoader);
  };

  const openCropper = (picture: EditedPicture, size: CropProps['size']) =>
    new Promise<EditedPicture | undefined>((onClose, onFail) =>
      openModal({
        ModalComponent: CropPicture,
        position: 'bottom',
        gestureEnabled: false,
        disableOverlayAction: true,
        modalProps: { picture, size, onClose, onFail },
      }),
    );

  return {
    preparePictures,
    /** Lets her cut a local picture to what she wants to show. Answers nothing when she leaves without a choice. */
    cropPicture: async (picture: PictureFile, size?: CropProps['size']): Promise<PictureFile | undefined> => {
      const [prepared] = await preparePictures([picture]);
      const cropped = await openCropper(prepared, size).finally(() => void discardPictures([prepared.path]));
      return cropped && { ...picture, ...cropped };
    },
  };
}
