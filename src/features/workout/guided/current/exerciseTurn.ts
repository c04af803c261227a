import { useAnimatedStyle, useSharedValue, withDelay, withSpring, withTiming, type SharedValue } from 'react-native-reanimated';

import { bouncySpring } from '@/components/animations/bouncySpring';
import { OUT_TRANSITION_DURATION } from '../rest/useRestModalAnimations';

export type Direction = 'forward' | 'backward';

const FADE_MS = 200;
/** Time from the start of one part's movement to the start of the next part's. */
const STAGGER_MS = 70;
const DISTANCE = 150;
const TITLE_SPRING = bouncySpring(12, 7);
const SPRING = bouncySpring(12, 8);
/** Time until all parts of a new set stand still. The set's clock starts only then (`useSetTransition`). */
const SLIDE_IN_MS = 660;

/**
 * `animateOut` slides a set out to one side, `animateIn` the next one in. Both return their duration in milliseconds. With the
 * option `withDelay`, `animateIn` first waits for the rest's sheet, which then moves over the set or away from it.
 */
export function useAnimations() {
  const opacity = useSharedValue(0);
  const video = useSharedValue(1);
  const title = useSharedValue(1);
  const info = useSharedValue(1);

  const animateOut = (direction: Direction) => {
    const side = direction === 'forward' ? -1 : 1;
    for (const part of [video, title, info]) part.set(withTiming(side, { duration: FADE_MS }));
    opacity.set(withTiming(0, { duration: FADE_MS }));
    return FADE_MS;
  };

  const animateIn = (direction: Direction, options: { withDelay?: boolean } = {}) => {
    const wait = options.withDelay ? OUT_TRANSITION_DURATION : 0;
    const side = direction === 'forward' ? 1 : -1;
    for (const part of [video, title, info]) part.set(side);
    opacity.set(0);
    opacity.set(withDelay(wait, withTiming(1, { duration: FADE_MS })));
    video.set(withDelay(wait, withTiming(0, { duration: FADE_MS })));
    title.set(withDelay(wait + STAGGER_MS, withSpring(0, TITLE_SPRING)));
    info.set(withDelay(wait + 2 * STAGGER_MS, withSpring(0, SPRING)));
    return wait + SLIDE_IN_MS;
  };

  return {
    animateOut,
    animateIn,
    opacityInterpolation: useAnimatedStyle(() => ({ opacity: opacity.get() })),
    videoTranslateInterpolation: useSlide(video),
    titleTranslateInterpolation: useSlide(title),
    infoTranslateInterpolation: useSlide(info),
  };
}

const useSlide = (position: SharedValue<number>) =>
  useAnimatedStyle(() => ({ transform: [{ translateX: DISTANCE * position.get() }] }));
