import {
  OrderByEnum,
  ProgressPictureOrderProperties,
  useInfiniteGetProgressPicturesQuery,
} from '@/definitions/graphql/generated';
import { nextPage } from '@/utils/paging';
import { AddProgressPictureButton } from './AddProgressPictureButton';
import { Gallery, limit } from './Gallery';
import { ProgressPictureGalleryItem } from './ProgressPictureGalleryItem';

export function ProgressPicturesGallery() {
  const query = useInfiniteGetProgressPicturesQuery(
    { limit, order: [{ property: ProgressPictureOrderProperties.Date, order: OrderByEnum.Desc }] },
    { getNextPageParam: ({ progressPictures }) => nextPage(progressPictures, limit) },
  );
  return (
    <Gallery
      query={query}
      items={query.data?.pages.flatMap(({ progressPictures }) => progressPictures.data)}
      keyPrefix="progressPicture"
      renderTile={(record) => <ProgressPictureGalleryItem progressPicture={record} />}
      addButton={<AddProgressPictureButton />}
    />
  );
}
