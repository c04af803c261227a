import {
  ChangeProgressPictureDateDocument,
  DeleteCollageDocument,
  DeleteProgressPictureDocument,
} from '@/definitions/graphql/generated';
import { untilGone } from './gone';
import { requestGraphQL } from './graphql';
import { queryClient } from './queryClient';

export type OwnPictureType = 'pictures' | 'collages';

export async function changeProgressPictureDate(progressPictureId: string, date: string): Promise<void> {
  await requestGraphQL(ChangeProgressPictureDateDocument, { changeProgressPictureDateType: { progressPictureId, date } });
}

export const deleteProgressPicture = (progressPictureId: string): Promise<void> =>
  untilGone(requestGraphQL(DeleteProgressPictureDocument, { progressPictureId }));

export const deleteCollage = (collageId: string): Promise<void> =>
  untilGone(requestGraphQL(DeleteCollageDocument, { collageId }));

const QUERIES = { pictures: 'GetProgressPictures', collages: 'GetCollages' };

/** Every list of her pictures or collages fetches them again: call it after each change. */
export async function refreshOwnPictures(type: OwnPictureType): Promise<void> {
  await Promise.all(
    [QUERIES[type], `${QUERIES[type]}.infinite`].map((name) => queryClient.invalidateQueries({ queryKey: [name] })),
  );
}
