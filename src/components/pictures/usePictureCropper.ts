import { discardPictures } from '@/api/pictureDownloads';
import { I18n } from '@/localisation/I18n';
import { type EditedPicture, shrinkPicture } from '@/platform/pictureEditor';
import type { PictureFile } from '@/utils/images';
import { beginWait } from '../dialogs/underLoader';
import { useModal } from '../modals/useModal';
import { CropPicture, type CropProps } from './CropPicture';

const LONGEST_SIDE = 1920;

const beginProcessing = () => beginWait({ message: I18n.t('progressPictures.processing') });

/** A copy that is small enough to send, and always a JPEG. */
const prepare = async (picture: PictureFile): Promise<PictureFile & EditedPicture> => ({
  ...picture,
  ...(await shrinkPicture(picture.path, LONGEST_SIDE)),
});

export function usePictureCropper() {
  const { openModal } = useModal();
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
    preparePictures: (pictures: PictureFile[]) => Promise.all(pictures.map(prepare)).finally(beginProcessing()),
    /** Lets her cut a local picture to what she wants to show. Answers nothing when she leaves without a choice. */
    cropPicture: async (picture: PictureFile, size?: CropProps['size']): Promise<PictureFile | undefined> => {
      const endWait = beginProcessing();
      const prepared = await prepare(picture).finally(endWait);
      const cropping = endWait() ? openCropper(prepared, size) : Promise.resolve(undefined);
      const cropped = await cropping.finally(() => void discardPictures([prepared.path]));
      return cropped && { ...picture, ...cropped };
    },
  };
}
