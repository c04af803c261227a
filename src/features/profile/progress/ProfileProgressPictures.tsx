import { NativeSelectionMenu } from '@/components/pickers/NativeSelectionMenu';
import { usePicturesUpload } from '@/components/pictures/usePicturesUpload';
import { useHaptics } from '@/components/press/useHaptics';
import { OrderByEnum, ProgressPictureOrderProperties, useGetProgressPicturesQuery } from '@/definitions/graphql/generated';
import { I18n } from '@/localisation/I18n';
import { useProtectedRoute } from '@/navigation/protectedRoute';
import { logEvent } from '@/utils/analytics';
import { PROGRESS_PICTURES_IMAGES_COUNT } from '../progressPictures/pictureGrid';
import { ProfileImage } from '../progressPictures/ProfileImage';
import { AddTileFace, PicturesPreview } from './PicturesPreview';

interface Props {
  animatePictures: boolean;
  /** Called when a picture has been uploaded. */
  scrollToBottom: () => void;
}

export function ProfileProgressPictures({ animatePictures, scrollToBottom }: Props) {
  const { triggerHaptic } = useHaptics();
  const { navigateToProtectedRoute } = useProtectedRoute();
  const query = useGetProgressPicturesQuery({
    limit: PROGRESS_PICTURES_IMAGES_COUNT,
    order: [{ property: ProgressPictureOrderProperties.Date, order: OrderByEnum.Desc }],
  });
  const { menuOptions, onAddPicturePress } = usePicturesUpload({
    onSuccess() {
      triggerHaptic('notificationSuccess');
      scrollToBottom();
    },
  });

  const add = (option: string, index?: number) => {
    // Only the cancel entry has no index.
    if (index === undefined) return;
    void logEvent('profile_add_picture');
    void onAddPicturePress(option, index);
  };
  const viewAll = () => {
    navigateToProtectedRoute({
      protectedRouteName: 'ProgressPictures',
      params: { protectedRouteNavigationParams: { tabIndex: 0 } },
    });
    void logEvent('profile_view_all_pictures');
  };

  return (
    <PicturesPreview
      index={1}
      animatePictures={animatePictures}
      title={I18n.t('progressPictures.title')}
      onPressViewAll={viewAll}
      query={query}
      pictures={query.data?.progressPictures.data}
      addTile={
        <NativeSelectionMenu
          accessibilityLabel={I18n.t('progressPictures.add').replace('\n', ' ')}
          options={menuOptions}
          onPress={add}
        >
          <AddTileFace icon="camera" label={I18n.t('progressPictures.add')} />
        </NativeSelectionMenu>
      }
      renderPicture={(picture) => <ProfileImage type="pictures" picture={picture} isLoading={query.isLoading} privacyOverlay />}
    />
  );
}
