import { uploadFoodJournalPicture, uploadMeasurementPicture, uploadSurveyPicture, uploadWithRetry } from '@/api/Images';
import { refreshOwnPictures } from '@/api/ProgressPictures';
import { refresh } from '@/api/queryClient';
import { updateUserUploadStatus } from '@/api/userUploads';
import {
  useInfiniteGetMeasurementHistoriesQuery,
  useInfinitePaginatedFoodJournalsQuery,
  UserUploadStatuses,
} from '@/definitions/graphql/generated';
import type { RecordKind, WaitingPicture } from '@/store/modules/waitingPictures';
import type { PictureFile } from '@/utils/images';

interface Sender {
  /** Rejects, or answers nothing, when the picture didn't arrive. */
  upload: (file: PictureFile, userUploadId: string) => Promise<unknown>;
  /** After each round, told what is still missing. */
  onSent?: (missing: WaitingPicture[]) => unknown;
}

/** An entry opens again once it no longer waits for its pictures. */
async function giveUpOn(missing: WaitingPicture[]): Promise<void> {
  const giveUp = ({ userUploadId }: WaitingPicture) =>
    uploadWithRetry(() => updateUserUploadStatus({ userUploadId, status: UserUploadStatuses.Failed }));
  await Promise.allSettled(missing.map(giveUp));
  await refresh(useInfinitePaginatedFoodJournalsQuery);
}

/** How the records that are written already get their pictures. */
export const senders: Record<RecordKind, Sender> = {
  measurement: {
    upload: uploadMeasurementPicture,
    // Lists that she returned to meanwhile have the entry without its pictures.
    onSent: () => Promise.all([refresh(useInfiniteGetMeasurementHistoriesQuery), refreshOwnPictures('pictures')]),
  },
  foodJournal: { upload: uploadFoodJournalPicture, onSent: (missing) => void giveUpOn(missing) },
  checkIn: { upload: uploadSurveyPicture },
};
