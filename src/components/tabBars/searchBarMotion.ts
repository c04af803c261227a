import { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { TAB_BAR_HEIGHT_AT_BOTTOM } from '../theme/styles/headerTabsStyles';

const SLIDE = { duration: 150, easing: Easing.linear };

/** Moves the search row into the place of the tabs, and back. */
export function useAnimations() {
  /** 0 shows the tabs, 1 hides them. */
  const hidden = useSharedValue(0);
  const containerAnimatedStyles = useAnimatedStyle(() => ({
    transform: [{ translateY: -(TAB_BAR_HEIGHT_AT_BOTTOM + 10) * hidden.get() }],
  }));
  const tabsAnimatedStyles = useAnimatedStyle(() => ({ opacity: 1 - hidden.get() }));
  return {
    hideTabs: () => hidden.set(withTiming(1, SLIDE)),
    showTabs: () => hidden.set(withTiming(0, SLIDE)),
    containerAnimatedStyles,
    tabsAnimatedStyles,
  };
}
