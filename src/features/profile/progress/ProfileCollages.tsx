import { useNavigation } from '@react-navigation/native';

import { refreshOwnPictures } from '../../../api/ProgressPictures';
import { TouchableScale } from '../../../components/press/TouchableScale';
import {
  CollageOrderProperties,
  OrderByEnum,
  useGetCollagesQuery,
  useGetProgressPicturesQuery,
} from '../../../definitions/graphql/generated';
import { I18n } from '../../../localisation/I18n';
import { useProtectedRoute } from '../../../navigation/protectedRoute';
import { logEvent } from '../../../utils/analytics';
import { getMenuOption } from '../progressPictures/getMenuOption';
import { PROGRESS_PICTURES_IMAGES_COUNT } from '../progressPictures/pictureGrid';
import { ProfileImage } from '../progressPictures/ProfileImage';
import { AddTileFace, PicturesPreview } from './PicturesPreview';

export function ProfileCollages({ animatePictures }: { animatePictures: boolean }) {
  const navigation = useNavigation();
  const { navigateToProtectedRoute } = useProtectedRoute();
  const query = useGetCollagesQuery({
    limit: PROGRESS_PICTURES_IMAGES_COUNT,
    order: [{ property: CollageOrderProperties.CreatedAt, order: OrderByEnum.Desc }],
  });
  const picturesTotal = useGetProgressPicturesQuery({ limit: 1 }).data?.progressPictures.total;

  const create = () => {
    void logEvent('profile_add_collage');
    navigation.navigate('AddCollage', {
      getMenuOption: () => getMenuOption('collages', picturesTotal),
      onFinishedCallBack: () => refreshOwnPictures('collages'),
    });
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
