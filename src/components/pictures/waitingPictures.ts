import { onSessionEnd } from '@/store/personalData';
import type { PictureFile } from '@/utils/images';

export interface WaitingPicture {
  file: PictureFile;
  /** The entry that it belongs to. */
  recordId: string;
  /** The place that the backend keeps for it. */
  userUploadId: string;
}

/** Pictures that were sent together, until all have arrived or nobody wants them any more. */
export interface Round {
  waiting: WaitingPicture[];
  upload: (file: PictureFile, userUploadId: string) => Promise<unknown>;
  closeMessage?: () => void;
}

const rounds = new Set<Round>();

export const openRound = (round: Round) => void rounds.add(round);

export function closeRound(round: Round) {
  rounds.delete(round);
  round.closeMessage?.();
}

/** What isn't wanted is not sent again, and no message speaks of it. */
export function dropWaitingPictures(isUnwanted: (picture: WaitingPicture, upload: Round['upload']) => boolean) {
  for (const round of rounds) {
    round.waiting = round.waiting.filter((picture) => !isUnwanted(picture, round.upload));
    if (round.waiting.length === 0) closeRound(round);
  }
}

/** An entry was saved with these places: pictures for its earlier ones were removed or replaced. */
export const keepWaitingPictures = (record: string, places: string[]) =>
  dropWaitingPictures(({ recordId, userUploadId }) => recordId === record && !places.includes(userUploadId));

onSessionEnd(() => dropWaitingPictures(() => true));
