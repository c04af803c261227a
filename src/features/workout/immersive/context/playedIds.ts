import { useWorkoutStore } from '../../workoutSession';

/** Returns the ids that the player's analytics events contain. */
export function getPlayedIds() {
  const { workout, getCurrentExercise } = useWorkoutStore.getState();
  return { workoutId: workout?.id ?? '', exerciseId: getCurrentExercise()?.id ?? '' };
}
