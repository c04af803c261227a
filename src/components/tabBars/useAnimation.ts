import { useAnimatedStyle, type SharedValue } from 'react-native-reanimated';

import { getPillOffset, type TabRow } from './tabGeometry';

/** The active pill follows the pager without the script thread. */
export function useAnimation(horizontalAnimatedValue: SharedValue<number>, row: TabRow) {
  const animatedTabStyles = useAnimatedStyle(() => ({
    transform: [{ translateX: getPillOffset(horizontalAnimatedValue.get(), row) }],
  }));
  return { animatedTabStyles };
}
