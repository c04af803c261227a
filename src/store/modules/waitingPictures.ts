import { create } from 'zustand';
import { persist } from 'zustand/middleware';

import { pictureFiles } from '@/platform/pictureFiles';
import { listOf, oneOf, text, whole } from '@/platform/schema';
import { captureException } from '@/utils/analytics';
import type { PictureFile } from '@/utils/images';
import { savedAs, whenLoaded } from '../persistence';
import { onSessionEnd } from '../personalData';

const recordKinds = ['measurement', 'foodJournal', 'checkIn'] as const;
export type RecordKind = (typeof recordKinds)[number];

/** Where a picture belongs. */
interface Place {
  /** The entry that is written already. */
  recordId: string;
  /** The place that the backend keeps in it. */
  userUploadId: string;
}
export interface WaitingPicture extends Place {
  file: PictureFile;
}

interface SavedPicture extends Place {
  kind: RecordKind;
  filename?: string;
  /** Not saved: a picture without it was left by an earlier start of the app. */
  isOfThisStart?: boolean;
}
interface WaitingPicturesState {
  pictures: SavedPicture[];
}

/** The pictures that haven't arrived. What they replace is gone by then: they and their files outlast the app. */
export const useWaitingPictures = create<WaitingPicturesState>()(
  persist(
    (): WaitingPicturesState => ({ pictures: [] }),
    savedAs<WaitingPicturesState>({
      name: 'waitingPicturesStorage',
      version: 1,
      fields: {
        pictures: listOf(whole({ kind: oneOf(...recordKinds), recordId: text, userUploadId: text, filename: text.optional() })),
      },
    }),
  ),
);

const getFileName = ({ userUploadId }: Place) => `waiting-${encodeURIComponent(userUploadId)}.jpg`;

export const isWaiting = ({ userUploadId }: Place) =>
  useWaitingPictures.getState().pictures.some((picture) => picture.userUploadId === userUploadId);

/** The system clears what a picker leaves behind. */
async function keepFile(picture: WaitingPicture): Promise<WaitingPicture> {
  const name = getFileName(picture);
  try {
    const path = await pictureFiles.keep(picture.file.path, name);
    // Nobody wants it any more.
    if (!isWaiting(picture)) await pictureFiles.remove(name);
    return { ...picture, file: { ...picture.file, path } };
  } catch (error) {
    // It is sent all the same, as long as the app is open.
    captureException(error, 'keep-waiting-picture');
    return picture;
  }
}

/** Answers the pictures with files that stay. */
export async function addWaitingPictures(kind: RecordKind, pictures: WaitingPicture[]): Promise<WaitingPicture[]> {
  await whenLoaded(useWaitingPictures);
  const added = pictures.filter((picture) => !isWaiting(picture));
  const saved = added.map(({ recordId, userUploadId, file: { filename } }) => ({ kind, recordId, userUploadId, filename }));
  useWaitingPictures.setState((state) => ({
    pictures: [...state.pictures, ...saved.map((picture) => ({ ...picture, isOfThisStart: true }))],
  }));
  return Promise.all(pictures.map((picture) => (added.includes(picture) ? keepFile(picture) : picture)));
}

/** These have arrived, or nobody wants them any more: they aren't sent again, and no message speaks of them. */
export async function dropWaitingPictures(isMeant: (picture: Place & { kind: RecordKind }) => boolean): Promise<void> {
  await whenLoaded(useWaitingPictures);
  const { pictures } = useWaitingPictures.getState();
  const forgotten = pictures.filter(isMeant);
  if (forgotten.length === 0) return;
  useWaitingPictures.setState({ pictures: pictures.filter((picture) => !forgotten.includes(picture)) });
  await Promise.all(forgotten.map((picture) => pictureFiles.remove(getFileName(picture)).catch(() => undefined)));
}

/** An entry was saved with these places: pictures for its earlier ones were removed or replaced. */
export const dropReplacedPictures = (record: string, places: string[]) =>
  void dropWaitingPictures(({ recordId, userUploadId }) => recordId === record && !places.includes(userUploadId));

/** What the app was closed with, once. */
export async function takeLeftPictures(): Promise<[RecordKind, WaitingPicture[]][]> {
  await whenLoaded(useWaitingPictures);
  const { pictures } = useWaitingPictures.getState();
  useWaitingPictures.setState({ pictures: pictures.map((picture) => ({ ...picture, isOfThisStart: true })) });
  const left: (WaitingPicture & SavedPicture)[] = [];
  for (const picture of pictures.filter(({ isOfThisStart }) => !isOfThisStart)) {
    const path = await pictureFiles.find(getFileName(picture));
    if (path) left.push({ ...picture, file: { path, filename: picture.filename } });
    else await dropWaitingPictures((other) => other.userUploadId === picture.userUploadId);
  }
  return recordKinds.map((kind) => [kind, left.filter((picture) => picture.kind === kind)]);
}

onSessionEnd(() => dropWaitingPictures(() => true));
