import { currentSession } from '../../api/memberSession';
import { I18n } from '../../localisation/I18n';
import type { PictureFile } from '../../utils/images';
import { useDialog } from '../dialogs/useDialog';

export interface WaitingPicture {
  file: PictureFile;
  /** The place that the backend keeps for it. */
  userUploadId: string;
}

interface Options {
  /** Rejects, or answers nothing, when the picture didn't arrive. */
  upload: (file: PictureFile, userUploadId: string) => Promise<unknown>;
  /** After each round, told what is still missing. */
  onSent?: (missing: WaitingPicture[]) => unknown;
}

/** Sends the files of a record that is written already. What doesn't arrive she can send again. */
export function useSendPictures({ upload, onSent }: Options) {
  const { openToast } = useDialog();

  return async function send(pictures: WaitingPicture[]): Promise<void> {
    if (pictures.length === 0) return;
    const session = currentSession();
    const answers = await Promise.allSettled(pictures.map(({ file, userUploadId }) => upload(file, userUploadId)));
    if (!session.isCurrent) return;
    const missing = pictures.filter((_, index) => {
      const answer = answers[index];
      return answer.status === 'rejected' || !answer.value;
    });
    if (missing.length > 0) {
      openToast({
        toastProps: {
          type: 'error',
          message: I18n.t('measurementTracker.edit.picturesNotSent'),
          onPress: () => session.isCurrent && void send(missing),
        },
      });
    }
    await onSent?.(missing);
  };
}
