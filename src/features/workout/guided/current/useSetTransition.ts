import { useEffect, useEffectEvent, useState } from 'react';

import { useWorkoutStore } from '../../workoutSession';
import { type Direction, useAnimations } from './exerciseTurn';

/**
 * Every move of the session slides the old set out and the new one in; only then does the new set's clock start.
 * Answers the position whose set is shown: it changes while nothing is in sight.
 */
export function useSetTransition() {
  const currentIndex = useWorkoutStore((state) => state.currentIndex) ?? 0;
  const isResting = useWorkoutStore((state) => state.isResting);
  const [shownIndex, setShownIndex] = useState(currentIndex);
  const { animateOut, animateIn, ...styles } = useAnimations();

  const leave = useEffectEvent((direction: Direction) => animateOut(direction));
  const enter = useEffectEvent((direction: Direction) => {
    setShownIndex(currentIndex);
    const { getCurrentSetIndexes, getCircuitExerciseRestingDurationFromSetIndexes } = useWorkoutStore.getState();
    const set = getCurrentSetIndexes();
    const hasRest = set !== undefined && getCircuitExerciseRestingDurationFromSetIndexes(set) !== null;
    return animateIn(direction, { withDelay: direction === 'forward' && hasRest });
  });
  const getDirection = useEffectEvent((): Direction => (isResting || currentIndex >= shownIndex ? 'forward' : 'backward'));

  useEffect(() => {
    const direction = getDirection();
    // One timer at a time: a newer move ends this one wherever it is.
    let step = setTimeout(() => {
      step = setTimeout(() => useWorkoutStore.getState().releaseSetTimer(), enter(direction));
    }, leave(direction));
    return () => clearTimeout(step);
  }, [currentIndex, isResting]);

  return { shownIndex, ...styles };
}
