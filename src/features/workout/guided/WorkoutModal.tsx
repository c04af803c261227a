import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { commonStyles } from '../../../components/theme/styles/commonStyles';
import { useSettingsStore } from '../../../store/modules/userSettings';
import { BASE_HEADER_HEIGHT } from '../player/workoutHeaderConstants';
import { useWorkoutStore } from '../workoutSession';
import { WorkoutModalNextExerciseBanner } from './banner/WorkoutModalNextExerciseBanner';
import { WorkoutModalCurrentExercise } from './current/WorkoutModalCurrentExercise';
import { WorkoutMagicMenu } from './menu/WorkoutMagicMenu';
import { useAnimations } from './useAnimations';

/** The player of the guided mode: one exercise at a time. */
export function WorkoutModal() {
  const { translateInterpolation } = useAnimations(useSettingsStore((settings) => settings.workoutMode === 'guided'));
  const { isMagicMenuOpened, toggleMagicMenu, close, onCloseMenuOrModal } = useMagicMenu();
  return (
    <Animated.View testID="guided-player" style={[commonStyles.absoluteFill, translateInterpolation]}>
      <View style={styles.header} />
      <WorkoutModalCurrentExercise isMagicMenuOpened={isMagicMenuOpened} />
      <WorkoutModalNextExerciseBanner isMagicMenuOpened={isMagicMenuOpened} toggleMagicMenu={toggleMagicMenu} />
      <WorkoutMagicMenu open={isMagicMenuOpened} close={close} onCloseMenuOrModal={onCloseMenuOrModal} />
    </Animated.View>
  );
}

/** A running set waits until she has left the menu and the dialog that she opened there. */
function useMagicMenu() {
  const [isMagicMenuOpened, setIsMagicMenuOpened] = useState(false);
  const wasRunning = useRef(false);

  const toggleMagicMenu = () => {
    const { isSetTimerPaused, pauseSetTimer } = useWorkoutStore.getState();
    if (!isMagicMenuOpened) {
      wasRunning.current = !isSetTimerPaused;
      if (!isSetTimerPaused) pauseSetTimer({ manual: false });
    }
    setIsMagicMenuOpened(!isMagicMenuOpened);
  };

  const onCloseMenuOrModal = () => {
    const { setTimerFlow, isResting, resumeSetTimer, releaseSetTimer } = useWorkoutStore.getState();
    // She may have started this set by hand: then it goes on also where sets don't start by themselves.
    if (wasRunning.current && setTimerFlow === 'auto' && !isResting) resumeSetTimer();
    else releaseSetTimer();
    wasRunning.current = false;
  };

  return { isMagicMenuOpened, toggleMagicMenu, close: () => setIsMagicMenuOpened(false), onCloseMenuOrModal };
}

const styles = StyleSheet.create({ header: { height: BASE_HEADER_HEIGHT } });
