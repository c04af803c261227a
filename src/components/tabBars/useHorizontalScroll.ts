import { type default as Animated, useAnimatedRef, useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';

/** For an `Animated.ScrollView` of pages side by side below `HeaderTabs`. */
export function useHorizontalScroll() {
  const horizontalScrollViewRef = useAnimatedRef<Animated.ScrollView>();
  /** What the tabs take as `horizontalAnimatedValue`. */
  const horizontalPositionValue = useSharedValue(0);
  const onScrollHorizontal = useAnimatedScrollHandler(({ contentOffset }) => {
    horizontalPositionValue.set(contentOffset.x);
  });
  return { horizontalScrollViewRef, horizontalPositionValue, onScrollHorizontal };
}
