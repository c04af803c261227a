import { interpolate } from 'react-native-reanimated';

/** How far a card stands out from behind the one before it. */
export const STACK_INTERVAL = 18;
const SLIDES_COUNT = 3;
const SCALE_STEP = 0.04;

/** Slow at both ends of each step. */
function ease(position: number): number {
  'worklet';
  const distance = Math.abs(position);
  const whole = Math.floor(distance);
  const rest = distance - whole;
  return Math.sign(position) * (whole + (rest < 0.5 ? 4 * rest ** 3 : 1 - (2 - 2 * rest) ** 3 / 2));
}

/**
 * How a stack of cards lies: `animatedStyle` places a card by its distance from the front one, which is 0. Cards that
 * were swiped past have a negative one.
 */
export function useCarouselAnimation({ slidesCount, stackInterval }: { slidesCount?: number; stackInterval?: number } = {}) {
  const last = (slidesCount || SLIDES_COUNT) - 1;
  const step = stackInterval || STACK_INTERVAL;
  const smallest = 1 - last * SCALE_STEP;

  const animatedStyle = (position: number) => {
    'worklet';
    const eased = ease(position);
    const shift = Math.sign(eased) * Math.min(Math.abs(eased), last) * step;
    const scale = interpolate(eased, [-2, -1, 0, last], [smallest, 0.96, 1, smallest], 'clamp');
    const layer = interpolate(eased, [-2, -1.5, -1, -0.99999, 0, last], [-1, 0, -1, last, last + 1, -1]);
    return {
      transform: [{ translateX: shift }, { scale }],
      zIndex: Math.floor(layer * 100),
      opacity:
        last > 1
          ? interpolate(eased, [-2, -1, 0, last - 1, last], [0.5, 0.5, 1, 0.5, 0.25])
          : interpolate(eased, [-1, 0, 1], [0.5, 1, 0.5]),
    };
  };
  return { animatedStyle };
}
