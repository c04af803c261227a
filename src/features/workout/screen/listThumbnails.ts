import { getExerciseStill } from '../exercisePicture';
import type { WorkoutStore } from '../workoutSession';

/** The still of each exercise of the session, once; of the alternative where she chose one. */
export function listThumbnails({ workout, exercisesAlternatives }: Pick<WorkoutStore, 'workout' | 'exercisesAlternatives'>) {
  const slots = workout?.circuits.flatMap(({ circuit }) => circuit.circuitExercises) ?? [];
  const addresses = slots.map(({ id, exercise }) => getExerciseStill(exercisesAlternatives[id] ?? exercise));
  return [...new Set(addresses.filter((address) => typeof address === 'string'))];
}
