import { useAnimatedReaction, useSharedValue, withTiming } from 'react-native-reanimated';

/** One offset for all that moves with the scroll: that of the page being shown. */
export function useExploreScrollAnimation(activeIndex: number) {
  const collections = useSharedValue(0);
  const discover = useSharedValue(0);
  const animatedScrollValue = useSharedValue(0);
  const offsets = [collections, discover];
  const shown = offsets[activeIndex];

  useAnimatedReaction(
    () => shown.get(),
    (offset, previous) => {
      // Another page: the challenge's card comes back, or leaves, while the page slides in.
      animatedScrollValue.set(previous === null ? withTiming(offset, { duration: 300 }) : offset);
    },
    [shown],
  );
  return { animatedScrollValue, offsets };
}
