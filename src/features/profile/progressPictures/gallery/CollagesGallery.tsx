import { CollageOrderProperties, OrderByEnum, useInfiniteGetCollagesQuery } from '@/definitions/graphql/generated';
import { nextPage } from '@/utils/paging';
import { ProfileImage } from '../ProfileImage';
import { AddCollageButton } from './AddCollageButton';
import { Gallery, limit } from './Gallery';

export function CollagesGallery() {
  const query = useInfiniteGetCollagesQuery(
    { limit, order: [{ property: CollageOrderProperties.CreatedAt, order: OrderByEnum.Desc }] },
    { getNextPageParam: ({ collages }) => nextPage(collages, limit) },
  );
  return (
    <Gallery
      query={query}
      items={query.data?.pages.flatMap(({ collages }) => collages.data)}
      keyPrefix="collage"
      renderTile={(collage) => <ProfileImage picture={collage} type="collages" displayDate={false} />}
      addButton={<AddCollageButton />}
    />
  );
}
