import Animated, {
  Easing,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
  withTiming,
  type EasingFunction,
} from 'react-native-reanimated';

import { bouncySpring } from '../animations/bouncySpring';

export interface PressMotion {
  /** Scale of the content while pressed; 1 keeps the size. */
  activeScale: number;
  /** Opacity while pressed. */
  activeOpacity: number;
  animType: 'timing' | 'spring';
  animProps?: { duration?: number; easing?: EasingFunction; speed?: number; bounciness?: number };
}

const PRESS_IN = { duration: 200, speed: 16, bounciness: 7 };
const PRESS_OUT = { duration: 120, speed: 18, bounciness: 5 };

/** What shrinks under the finger: a view, its style, and what moves it. */
export function usePressMotion({ activeScale, activeOpacity, animType, animProps }: PressMotion) {
  const pressed = useSharedValue(0);

  const animateTo = (target: 0 | 1) => {
    const { duration, easing, speed, bounciness } = {
      easing: Easing.out(Easing.cubic),
      ...(target === 1 ? PRESS_IN : PRESS_OUT),
      ...animProps,
    };
    pressed.set(
      animType === 'spring' ? withSpring(target, bouncySpring(speed, bounciness)) : withTiming(target, { duration, easing }),
    );
  };

  const style = useAnimatedStyle(() => ({
    // What doesn't dim under the finger keeps an opacity of its own, as a disabled button has.
    ...(activeOpacity !== 1 && { opacity: interpolate(pressed.get(), [0, 1], [1, activeOpacity]) }),
    transform: [{ scale: interpolate(pressed.get(), [0, 1], [1, activeScale]) }],
  }));
  return { Body: Animated.View, style, animateTo };
}
