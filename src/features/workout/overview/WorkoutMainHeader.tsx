import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/buttons/IconButton';
import { Gradient } from '@/components/decoration/Gradient';
import { FavoriteHeart } from '@/components/favorites/FavoriteHeart';
import Header from '@/components/header/Header';
import { useModal } from '@/components/modals/useModal';
import colors from '@/components/theme/colors';
import { headerHeight } from '@/components/theme/metrics';
import { HEADER_GRADIENT } from '@/components/theme/styles/screenContainerStyles';
import { I18n } from '@/localisation/I18n';
import { SettingsModal } from '../dialogs/settings/SettingsModal';
import { useWorkoutStore } from '../workoutSession';

/** Header of the workout screen until the session starts. Draws its own white fade, which is shorter than the one of `Header`. */
export function WorkoutMainHeader() {
  return (
    <>
      <View pointerEvents="none" style={styles.fade}>
        <Gradient colors={HEADER_GRADIENT} />
      </View>
      <Header mode="back" hasButtonDiscs noGradient rightButton={<RightButtons />} />
    </>
  );
}

function RightButtons() {
  const { openModal } = useModal();
  const workoutId = useWorkoutStore((state) => state.workout?.id);
  const title = useWorkoutStore((state) => state.workout?.translations.title);
  const isWorkoutResumable = useWorkoutStore((state) => state.isResumable);
  const openSettingsModal = () =>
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
  return (
    <View style={styles.buttons}>
      {workoutId ? (
        <FavoriteHeart
          id={workoutId}
          type="workout"
          title={title ?? ''}
          iconSize={20}
          emptyHeartColor={colors.v2.black3}
          backgroundColor="transparent"
          withGlow
          withShadow={false}
        />
      ) : null}
      <IconButton
        icon="settings"
        accessibilityLabel={I18n.t('settings.settings')}
        color={colors.v2.black3}
        onPress={openSettingsModal}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  fade: { position: 'absolute', top: 0, right: 0, left: 0, height: headerHeight },
  // The press areas are wider than the icons. This margin puts the last icon 15 points from the edge of the white pill.
  buttons: { flexDirection: 'row', alignItems: 'center', marginRight: 5 },
});
