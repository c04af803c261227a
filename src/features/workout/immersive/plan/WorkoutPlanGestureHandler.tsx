import { StyleSheet } from 'react-native';
import Animated, { Easing, interpolate, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { Backdrop } from '@/components/press/Backdrop';
import { useSideInsets } from '@/components/screen/useSideInsets';
import { withAlpha } from '@/components/theme/colorMath';
import colors from '@/components/theme/colors';
import { viewportWidth } from '@/components/theme/metrics';
import { commonStyles } from '@/components/theme/styles/commonStyles';
import { useObservableEffect, useObservableValue } from '@/utils/useObservable';
import { useImmersiveWorkout } from '../context/immersiveWorkoutContext';
import { isWorkoutPlanVisible$, requireWorkoutPlanOpening$ } from '../context/workoutPlanStreams';
import { itemWidth } from './planMeasures';
import { WorkoutPlan } from './WorkoutPlan';

const slide = (duration: number) => ({ duration, easing: Easing.bezier(0.33, 1, 0.32, 0.95) });

/** Slides the plan in from the right, over a darkened player. It opens and closes with taps; there is no swipe. */
export function WorkoutPlanGestureHandler() {
  const { right: rightInset } = useSideInsets();
  const panelWidth = 26 + itemWidth + rightInset;
  // The panel moves farther than its own width, so the player already darkens before the panel comes into view.
  const hiddenOffset = panelWidth + viewportWidth;
  const offset = useSharedValue(hiddenOffset);
  const isVisible = useObservableValue(isWorkoutPlanVisible$) ?? false;
  const { togglePauseOverlay } = useImmersiveWorkout();

  const show = (isShown: boolean) => {
    // Also pauses the workout while the plan is open (`ImmersiveWorkoutEffects`).
    isWorkoutPlanVisible$.next(isShown);
    offset.set(isShown ? withTiming(0, slide(800)) : withTiming(hiddenOffset, slide(400)));
  };
  useObservableEffect(requireWorkoutPlanOpening$, show);

  /**
   * Closes the plan. If the member has opened it from the pause overlay, she returns to that overlay, and the workout stays
   * paused. After a tap on a row, the overlay closes, too, so that the workout goes on with the chosen set.
   */
  const closeMenu = (closesPauseOverlay = false) => {
    if (closesPauseOverlay) togglePauseOverlay(false);
    show(false);
  };

  const dimming = useAnimatedStyle(() => ({ opacity: interpolate(offset.get(), [0, hiddenOffset], [1, 0]) }));
  return (
    <>
      {isVisible ? <Backdrop testID="beside-plan" onPress={() => closeMenu()} /> : null}
      <Animated.View pointerEvents="none" style={[commonStyles.absoluteFill, styles.dimmed, dimming]} />
      <WorkoutPlan translateValue={offset} closeMenu={closeMenu} />
    </>
  );
}

const styles = StyleSheet.create({ dimmed: { backgroundColor: withAlpha(colors.v2.black3, 0.6) } });
