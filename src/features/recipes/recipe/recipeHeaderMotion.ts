import { interpolate, useAnimatedStyle, type SharedValue } from 'react-native-reanimated';

import { isAndroidNotch } from '@/components/theme/metrics';

export const RECIPE_HEADER_HEIGHT = 480;
const HALF = RECIPE_HEADER_HEIGHT / 2;
/** From here on the buttons are out of sight and out of reach. */
const BUTTONS_GONE = RECIPE_HEADER_HEIGHT - 200;
/** What is left of it now lies behind the clock. */
const BEHIND_CLOCK = RECIPE_HEADER_HEIGHT - 40;

/** How the parts of a recipe's header follow the page below it. */
export function useAnimations(scrollPosition: SharedValue<number>) {
  return {
    containerAnimatedStyles: useAnimatedStyle(() => ({
      transform: [{ translateY: interpolate(scrollPosition.get(), [0, 1000], [0, -1000], 'clamp') }],
      // A short recipe can't push it all away, and beside a camera's hole its name would stay.
      opacity: isAndroidNotch ? interpolate(scrollPosition.get(), [BEHIND_CLOCK - 40, BEHIND_CLOCK], [1, 0], 'clamp') : 1,
    })),
    imageAnimatedStyles: useAnimatedStyle(() => ({
      transform: [{ scale: interpolate(scrollPosition.get(), [-1000, 0], [1.5, 1], 'clamp') }],
    })),
    topGradientContainerAnimatedStyles: useAnimatedStyle(() => ({
      opacity: interpolate(scrollPosition.get(), [HALF, RECIPE_HEADER_HEIGHT - 100], [1, 0], 'clamp'),
    })),
    headerContainerAnimatedStyles: useAnimatedStyle(() => ({
      opacity: interpolate(scrollPosition.get(), [HALF, BUTTONS_GONE], [1, 0], 'clamp'),
      transform: [{ translateY: scrollPosition.get() < BUTTONS_GONE ? 0 : -RECIPE_HEADER_HEIGHT }],
    })),
  };
}
