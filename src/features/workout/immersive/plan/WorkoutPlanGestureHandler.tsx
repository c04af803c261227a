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

/** Slides the plan in from the right, over a darkened player. Despite the component's name, no swipe opens or closes it. */
export function WorkoutPlanGestureHandler() {
  const { right: rightInset } = useSideInsets();
  const panelWidth = 26 + itemWidth + rightInset;
  // The panel moves farther than its own width, so the player already darkens before the panel comes into view.
  const hiddenOffset = panelWidth + viewportWidth;
  const offset = useSharedValue(hiddenOffset);
  const isVisible = useObservableValue(isWorkoutPlanVisible$) ?? false;
  const { togglePauseOverlay } = useImmersiveWorkout();

  const show = (isShown: boolean) => {
    // `ImmersiveWorkoutEffects` pauses the session while this value is true. On opening, the clocks' values are first stored for
    // the plan.
    isWorkoutPlanVisible$.next(isShown);
    offset.set(isShown ? withTiming(0, slide(800)) : withTiming(hiddenOffset, slide(400)));
  };
  useObservableEffect(requireWorkoutPlanOpening$, show);

  /**
   * Closes the plan, which ends its own pause. If the member has opened it from the pause overlay, that overlay is still there and
   * keeps the workout paused. With `shouldResume`, after a tap on a row, the overlay closes, too.
   */
  const closeMenu = (shouldResume = false) => {
    if (shouldResume) togglePauseOverlay(false);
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
