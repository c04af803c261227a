import {
  Easing,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSpring,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { defaultSpringParameters } from '@/components/animations/defaultSpring';
import { viewportHeight } from '@/components/theme/metrics';

interface Options {
  /** Where the list begins in the scrolled content, and the element in the list; null until they are known. */
  offset: SharedValue<number | null>;
  layout: SharedValue<number | null>;
  scrollY: SharedValue<number>;
  onElementFullyVisible: () => void;
}

/** While the fade still draws breath, nothing is to be seen of the way. */
const BREATH_MS = 200;

/** An element comes in once, when the scroll first reaches it. */
export function useAnimation({ offset, layout, scrollY, onElementFullyVisible }: Options) {
  const appearance = useSharedValue(0);
  const shift = useSharedValue(150);
  const hasCome = useSharedValue(false);

  useAnimatedReaction(
    () => {
      const [listTop, top] = [offset.get(), layout.get()];
      return listTop !== null && top !== null && viewportHeight + scrollY.get() > listTop + top;
    },
    (isReached) => {
      if (!isReached || hasCome.get()) return;
      hasCome.set(true);
      appearance.set(withTiming(1, { duration: 400, easing: Easing.back(2) }));
      shift.set(withDelay(BREATH_MS, withSpring(0, defaultSpringParameters)));
      scheduleOnRN(onElementFullyVisible);
    },
  );

  const animatedStyles = useAnimatedStyle(() => ({
    opacity: Math.max(0, appearance.get()),
    transform: [{ translateX: shift.get() }],
  }));
  return { animatedStyles };
}
