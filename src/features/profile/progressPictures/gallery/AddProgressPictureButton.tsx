import { NativeSelectionMenu } from '@/components/pickers/NativeSelectionMenu';
import { usePicturesUpload } from '@/components/pictures/usePicturesUpload';
import { useHaptics } from '@/components/press/useHaptics';
import { I18n } from '@/localisation/I18n';
import { logEvent } from '@/utils/analytics';
import { AddButton } from './AddButton';

export function AddProgressPictureButton() {
  const { triggerHaptic } = useHaptics();
  const { menuOptions, onAddPicturePress } = usePicturesUpload({
    onSuccess: () => triggerHaptic('notificationSuccess'),
  });
  return (
    <NativeSelectionMenu
      accessibilityLabel={`${I18n.t('progressPictures.addButton')} ${I18n.t('progressPictures.picture')}`}
      options={menuOptions}
      onPress={(option, index) => {
        void onAddPicturePress(option, index);
        void logEvent('profile_add_picture');
      }}
    >
      <AddButton what="picture" />
    </NativeSelectionMenu>
  );
}
