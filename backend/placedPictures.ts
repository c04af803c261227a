import { randomUUID } from 'node:crypto';

import type { MemberContext } from './graphql/context';
import type { PlacedPicture } from './records';
import { expectUpload, removePictures } from './uploads';

type PictureChange = { position: number; pictureId?: string | null; localDeviceTempFilePath?: string | null };

/** Returns the pictures after a change: those with a known `pictureId` stay, local files get an upload. Deletes all others. */
export function changedPictures(
  { backend, data, account }: MemberContext,
  stored: PlacedPicture[],
  wanted: PictureChange[],
): PlacedPicture[] {
  const pictures = wanted.flatMap(({ position, pictureId, localDeviceTempFilePath }) => {
    const kept = stored.find(({ uploadId }) => uploadId === pictureId);
    if (kept) return [{ ...kept, position }];
    return localDeviceTempFilePath ? [{ id: randomUUID(), position, uploadId: expectUpload(data, account.id).id }] : [];
  });
  removePictures(
    backend,
    stored.filter(({ id }) => !pictures.some((picture) => picture.id === id)),
  );
  return pictures;
}

export const inListOrder = <T>(pictures: T[]) => pictures.map((picture, position) => ({ ...picture, position }));
