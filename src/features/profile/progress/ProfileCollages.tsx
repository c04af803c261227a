import { TouchableScale } from '@/components/press/TouchableScale';
import { CollageOrderProperties, OrderByEnum, useGetCollagesQuery } from '@/definitions/graphql/generated';
import { I18n } from '@/localisation/I18n';
import { useProtectedRoute } from '@/navigation/protectedRoute';
import { logEvent } from '@/utils/analytics';
import { useCreateCollage } from '../progressPictures/collage/useCreateCollage';
import { PROGRESS_PICTURES_IMAGES_COUNT } from '../progressPictures/pictureGrid';
import { ProfileImage } from '../progressPictures/ProfileImage';
import { AddTileFace, PicturesPreview } from './PicturesPreview';

export function ProfileCollages({ animatePictures }: { animatePictures: boolean }) {
  const createCollage = useCreateCollage();
  const { navigateToProtectedRoute } = useProtectedRoute();
  const query = useGetCollagesQuery({
    limit: PROGRESS_PICTURES_IMAGES_COUNT,
    order: [{ property: CollageOrderProperties.CreatedAt, order: OrderByEnum.Desc }],
  });

  const create = () => {
    void logEvent('profile_add_collage');
    createCollage();
  };
  const viewAll = () => {
    navigateToProtectedRoute({
      protectedRouteName: 'ProgressPictures',
      params: { protectedRouteNavigationParams: { tabIndex: 1 } },
    });
    void logEvent('profile_view_all_collages');
  };

  return (
    <PicturesPreview
      // Delays the entrance, so that the progress pictures above appear first.
      index={PROGRESS_PICTURES_IMAGES_COUNT}
      animatePictures={animatePictures}
      title={I18n.t('collages.title')}
      onPressViewAll={viewAll}
      query={query}
      pictures={query.data?.collages.data}
      addTile={
        <TouchableScale onPress={create}>
          <AddTileFace icon="collage" label={I18n.t('collages.add')} />
        </TouchableScale>
      }
      renderPicture={(collage) => (
        <ProfileImage type="collages" picture={collage} isLoading={query.isLoading} displayDate={false} privacyOverlay />
      )}
    />
  );
}
