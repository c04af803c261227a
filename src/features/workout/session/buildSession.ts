import { buildWorkoutFromFullWorkout, buildWorkoutSetIndexes, getWorkoutTotalNumberOfSets } from './playOrder';
import type { FullWorkout } from './sessionState';

/** What of a session depends on whether the warm-up takes part; it must always change together. */
export function buildSession(fullWorkout: FullWorkout, withWarmup: boolean) {
  const workout = buildWorkoutFromFullWorkout(fullWorkout, withWarmup);
  return {
    withWarmup,
    workout,
    workoutSetIndexes: buildWorkoutSetIndexes(workout, fullWorkout, withWarmup),
    ...getWorkoutTotalNumberOfSets(workout, fullWorkout),
  };
}
