import { StyleSheet, View } from 'react-native';

import type { IconName } from '../../../../components/icons/shapes';
import { IconButton } from '../../../../components/buttons/IconButton';
import { useModal } from '../../../../components/modals/useModal';
import { Text } from '../../../../components/text/Text';
import colors from '../../../../components/theme/colors';
import { commonStyles } from '../../../../components/theme/styles/commonStyles';
import { SettingsModal } from '../../dialogs/settings/SettingsModal';
import { musicPlaybackStatus$ } from '../../sound/music/workoutMusicStatus';
import { useWorkoutMusic } from '../../sound/music/WorkoutMusicProvider';
import { useWorkoutStore } from '../../workoutSession';
import { useObservableValue } from '../../../../utils/useObservable';

/** In place of the header: the immersive mode has none. */
export function MusicBar() {
  const { activeTrackName, isPlaying, previous, next, toggleMusic } = useWorkoutMusic();
  const isPaused = useWorkoutStore((state) => state.isPaused);
  const { openModal } = useModal();
  const { setIsPaused, completeWorkout, quitWorkout } = useWorkoutStore.getState();
  const openSettings = () =>
    openModal({
      ModalComponent: SettingsModal,
      modalProps: {
        type: 'activeWorkout',
        onComplete: () => void completeWorkout({ manuallyCompleted: true }),
        onQuit: () => quitWorkout(),
      },
      position: 'top',
      gestureEnabled: false,
    });
  const button = (icon: IconName, label: string, onPress?: () => void) => (
    <IconButton
      icon={icon}
      accessibilityLabel={label}
      size={20}
      color={colors.v2.purple}
      style={styles.button}
      onPress={onPress}
    />
  );
  return (
    <View style={styles.bar}>
      {button(isPaused ? 'play' : 'pause', isPaused ? 'Play' : 'Pause', () => setIsPaused(!isPaused))}
      <View style={styles.track}>
        <Text look="subtitle" size={12} numberOfLines={1}>
          {activeTrackName}
        </Text>
        <Progress />
      </View>
      {button('previous', 'Previous song', previous)}
      {button(isPlaying ? 'music' : 'close', 'Music', toggleMusic)}
      {button('next', 'Next song', next)}
      {button('settings', 'Settings', openSettings)}
    </View>
  );
}

function Progress() {
  const { positionMillis = 0, durationMillis = 0 } = useObservableValue(musicPlaybackStatus$) ?? {};
  return (
    <View style={styles.line}>
      <View
        style={[
          commonStyles.absoluteFill,
          styles.done,
          { width: `${(100 * positionMillis) / (durationMillis || 1)}%` },
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 14,
    right: 14,
    left: 14,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    padding: 8,
    borderRadius: 26,
    backgroundColor: colors.white,
  },
  button: { padding: 8 },
  track: { flex: 1, gap: 6 },
  line: { height: 3, borderRadius: 2, overflow: 'hidden', backgroundColor: colors.v2.gray4 },
  done: { backgroundColor: colors.v2.purple },
});
