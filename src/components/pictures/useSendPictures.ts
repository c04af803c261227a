import { currentSession } from '@/api/memberSession';
import { I18n } from '@/localisation/I18n';
import { useDialog } from '../dialogs/useDialog';
import { closeRound, openRound, type Round, type WaitingPicture } from './waitingPictures';

interface Options {
  /** Rejects, or answers nothing, when the picture didn't arrive. */
  upload: Round['upload'];
  /** After each round, told what is still missing. */
  onSent?: (missing: WaitingPicture[]) => unknown;
}

/** Sends the files of a record that is written already. What doesn't arrive she can send again. */
export function useSendPictures({ upload, onSent }: Options) {
  const { openToast, closeToast } = useDialog();

  return async function send(pictures: WaitingPicture[]): Promise<void> {
    if (pictures.length === 0) return;
    const session = currentSession();
    const round: Round = { waiting: pictures, upload };
    openRound(round);
    const answers = await Promise.allSettled(pictures.map(({ file, userUploadId }) => upload(file, userUploadId)));
    if (!session.isCurrent) return;
    const arrived = pictures.filter((_, index) => {
      const answer = answers[index];
      return answer.status === 'fulfilled' && answer.value;
    });
    round.waiting = round.waiting.filter((picture) => !arrived.includes(picture));
    if (round.waiting.length === 0) {
      closeRound(round);
    } else {
      const message = openToast({
        toastProps: {
          type: 'error',
          message: I18n.t('measurementTracker.edit.picturesNotSent'),
          onPress: () => {
            closeRound(round);
            void send(round.waiting);
          },
        },
      });
      round.closeMessage = () => closeToast(message);
    }
    await onSent?.(round.waiting);
  };
}
