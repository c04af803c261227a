import { IconButton } from '../../../components/buttons/IconButton';
import Header from '../../../components/header/Header';
import { useModal } from '../../../components/modals/useModal';
import colors from '../../../components/theme/colors';
import { I18n } from '../../../localisation/I18n';
import { SettingsModal } from '../dialogs/settings/SettingsModal';
import { useWorkoutStore } from '../workoutSession';

/** Over the workout screen until the session starts. */
export function WorkoutMainHeader() {
  const { openModal } = useModal();
  const isWorkoutResumable = useWorkoutStore((state) => state.isResumable);
  const openSettings = () =>
    openModal({
      ModalComponent: SettingsModal,
      modalProps: {
        type: 'preview',
        isWorkoutResumable,
        startWorkoutOver: () => void useWorkoutStore.getState().startWorkoutOver(),
      },
      position: 'top',
      gestureEnabled: false,
    });
  const settings = (
    <IconButton icon="settings" accessibilityLabel={I18n.t('settings.settings')} size={24} color={colors.v2.black3} onPress={openSettings} />
  );
  return <Header mode="back" noGradient rightButton={settings} />;
}
