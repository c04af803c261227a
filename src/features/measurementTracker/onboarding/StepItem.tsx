import { useEffect, type ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withDelay, withSpring } from 'react-native-reanimated';

import { defaultSpringParameters } from '@/components/animations/defaultSpring';
import { viewportWidth } from '@/components/theme/metrics';
import { useTrackingOnboarding } from './TrackingOnboardingProvider';

interface Props {
  /** Its page. */
  step: number;
  /** In milliseconds after the page was turned. */
  delay?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** What leaves goes first. */
const ARRIVAL_DELAY = 150;

/** A part of a page: it springs in from the side on which the page waits, and out again. */
export function StepItem({ step, delay = 0, style, children }: Props) {
  const { currentStep } = useTrackingOnboarding();
  /** -1 left of the screen, 0 in place, 1 right of it. */
  const side = Math.sign(step - currentStep);
  const position = useSharedValue(1);
  useEffect(() => {
    position.set(withDelay(delay + (side === 0 ? ARRIVAL_DELAY : 0), withSpring(side, defaultSpringParameters)));
  }, [position, side, delay]);
  const animatedStyle = useAnimatedStyle(() => ({ transform: [{ translateX: position.get() * viewportWidth }] }));
  return <Animated.View style={[style, animatedStyle]}>{children}</Animated.View>;
}
