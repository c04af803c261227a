import { useWorkoutStore } from '../../workoutSession';

/** The analytics properties of a press in the player. */
export function getPlayedIds() {
  const { workout, getCurrentExercise } = useWorkoutStore.getState();
  return { workoutId: workout?.id ?? '', exerciseId: getCurrentExercise()?.id ?? '' };
}
