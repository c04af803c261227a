import { useAnimatedStyle } from 'react-native-reanimated';

import { defaultSpringParameters } from './defaultSpring';
import { useEntrance } from './useEntrance';

interface ScaleAppearance {
  animationDelay?: number;
  startsAutomatically?: boolean;
  scaleInValue?: number;
  scaleOutValue?: number;
}

/** Fades an element in while a spring scales it up. Without `startsAutomatically`, call `animateIn`. */
export function useREAppearanceScaleAnimation(options: ScaleAppearance = {}) {
  const { scaleInValue = 1, scaleOutValue = 0.5, ...timing } = options;
  const { opacity, position, animateIn, animateOut } = useEntrance({
    ...timing,
    start: 0.5,
    hidden: scaleOutValue,
    shown: scaleInValue,
    spring: defaultSpringParameters,
  });
  const styles = useAnimatedStyle(() => ({ opacity: opacity.get(), transform: [{ scale: position.get() }] }));
  return { styles, animateIn, animateOut };
}
