import { Gesture } from 'react-native-gesture-handler';
import { useSharedValue, withSpring, type SharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { getRestingPlace } from './loop';

interface Options {
  /** Which card is in the middle; it counts on around the loop. */
  position: SharedValue<number>;
  /** How far a finger moves for the next card. */
  cardWidth: number;
  onBegin?: () => void;
  /** The cards have come to rest at this position. */
  onRest?: (position: number) => void;
}

/** Without the swing beyond the middle, which nobody sees but which takes as long as the way there. */
const REST = { mass: 1, damping: 22, stiffness: 170, overshootClamping: true };

/** Moves a loop of cards, at most one card a swipe. */
export function useLoopSwipe({ position, cardWidth, onBegin, onRest }: Options) {
  const start = useSharedValue(0);

  const rest = (place: number) => {
    'worklet';
    position.set(
      withSpring(place, REST, (isOver) => {
        if (isOver && onRest) scheduleOnRN(onRest, place);
      }),
    );
  };

  const swipe = Gesture.Pan()
    // A finger that moves up or down first scrolls the page.
    .activeOffsetX([-10, 10])
    .failOffsetY([-10, 10])
    .onStart(() => {
      start.set(position.get());
      if (onBegin) scheduleOnRN(onBegin);
    })
    .onUpdate(({ translationX }) => {
      position.set(start.get() + Math.min(1, Math.max(-1, -translationX / cardWidth)));
    })
    .onEnd(({ velocityX }) => rest(getRestingPlace(Math.round(start.get()), position.get(), -velocityX / cardWidth)));

  return {
    swipe,
    /** For who can't swipe. */
    turn: (by: number) => {
      onBegin?.();
      rest(Math.round(position.get()) + by);
    },
  };
}
