import { discardPictures } from '@/api/pictureDownloads';
import { type EditedPicture, shrinkPicture } from '@/platform/pictureEditor';
import type { PictureFile } from '@/utils/images';
import { useModal } from '../modals/useModal';
import { beginProcessing } from './choosePictures';
import { CropPicture, type CropProps } from './CropPicture';

const LONGEST_SIDE = 1920;

/** A copy that is small enough to send, and always a JPEG: an iPhone's photo is called "IMG_1234.HEIC". */
const prepare = async ({ path, filename }: PictureFile): Promise<PictureFile & EditedPicture> => ({
  ...(await shrinkPicture(path, LONGEST_SIDE)),
  filename: filename?.replace(/(\.\w+)?$/, '.jpg'),
});

/** One after the other: a large photo takes 200 MB of memory. */
async function prepareAll(pictures: PictureFile[]): Promise<PictureFile[]> {
  const prepared: PictureFile[] = [];
  for (const picture of pictures) {
    const copy = await prepare(picture).catch(() => undefined);
    if (copy) prepared.push(copy);
  }
  return prepared;
}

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
    /** Leaves out what can't be read. */
    preparePictures: (pictures: PictureFile[]) => prepareAll(pictures).finally(beginProcessing()),
    /** Lets her cut a local picture to what she wants to show. Answers nothing when she leaves without a choice. */
    cropPicture: async (picture: PictureFile, size?: CropProps['size']): Promise<PictureFile | undefined> => {
      const endWait = beginProcessing();
      const prepared = await prepare(picture).finally(endWait);
      const cropping = endWait() ? openCropper(prepared, size) : Promise.resolve(undefined);
      const cropped = await cropping.finally(() => void discardPictures([prepared.path]));
      return cropped && { ...prepared, ...cropped };
    },
  };
}
