import type { CircuitExercise } from '../../workoutSession';

/** Something can be done in place of the exercise, and the workout allows it. */
export const canSwap = (slot?: CircuitExercise) =>
  Boolean(slot?.enableExerciseAlternativesGroups && slot.exercise.alternativesGroups?.length);
