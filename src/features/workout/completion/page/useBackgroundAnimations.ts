import { interpolate, useAnimatedStyle, type SharedValue } from 'react-native-reanimated';

import { viewportHeight } from '@/components/theme/metrics';

/** The picture behind a page grows when the page is pulled down, and moves up by 60 % of the distance scrolled. */
export function useBackgroundAnimations({ backgroundAnimatedValue }: { backgroundAnimatedValue: SharedValue<number> }) {
  const backgroundImageInterpolation = useAnimatedStyle(() => {
    const offset = backgroundAnimatedValue.get();
    return {
      transform: [
        { scale: interpolate(offset, [-viewportHeight, 0], [1.5, 1], 'clamp') },
        { translateY: interpolate(offset, [0, viewportHeight], [0, -0.6 * viewportHeight], 'clamp') },
      ],
    };
  });
  return { backgroundImageInterpolation };
}
