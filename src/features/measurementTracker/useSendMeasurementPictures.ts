import { useDialog } from '../../components/dialogs/useDialog';
import { uploadMeasurementPicture } from '../../api/Images';
import { currentSession } from '../../api/memberSession';
import { refreshOwnPictures } from '../../api/ProgressPictures';
import { queryClient } from '../../api/queryClient';
import { I18n } from '../../localisation/I18n';
import type { PictureFile } from '../../utils/images';
import type { MeasurementHistory } from './measurementEntries';

interface WaitingPicture {
  file: PictureFile;
  /** The place that the backend keeps for it. */
  userUploadId: string;
}

/** By position; a missing one stays as it is, one without a path was removed. */
export type PictureSlots = (PictureFile | null | undefined)[];

/** An entry is written first, its picture files follow in the background. What doesn't arrive she can send again. */
export function useSendMeasurementPictures() {
  const { openToast } = useDialog();

  async function send(pictures: WaitingPicture[]): Promise<void> {
    if (pictures.length === 0) return;
    const session = currentSession();
    const sent = await Promise.allSettled(
      pictures.map(({ file, userUploadId }) => uploadMeasurementPicture(file, userUploadId)),
    );
    if (!session.isCurrent) return;
    const missing = pictures.filter((_, index) => sent[index].status === 'rejected');
    if (missing.length > 0) {
      openToast({
        toastProps: {
          type: 'error',
          message: I18n.t('measurementTracker.edit.picturesNotSent'),
          onPress: () => session.isCurrent && void send(missing),
        },
      });
    }
    // Lists that she returned to meanwhile have the entry without its pictures.
    await Promise.all([
      queryClient.invalidateQueries({ queryKey: ['GetMeasurementHistories.infinite'] }),
      refreshOwnPictures('pictures'),
    ]);
  }

  /** Answers the entry as it is to be shown: the phone has the new pictures before the backend does. */
  return (entry: MeasurementHistory, slots: PictureSlots): MeasurementHistory => {
    const fileOf = (position: number) => (slots[position]?.path ? slots[position] : undefined);
    void send(
      entry.pictures.flatMap(({ measurementPosition, picture }) => {
        const file = fileOf(measurementPosition);
        return file ? { file, userUploadId: picture.id } : [];
      }),
    );
    const pictures = entry.pictures.map((placed) => {
      const url = fileOf(placed.measurementPosition)?.path;
      return url ? { ...placed, picture: { ...placed.picture, url, thumbnailUrl: url } } : placed;
    });
    return { ...entry, pictures };
  };
}
