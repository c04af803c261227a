import { ExerciseVideoTypes } from '../../../definitions/graphql/generated';
import type { WorkoutStore } from '../workoutSession';

/** The still of each exercise film of the session, once; of the alternative where she chose one. */
export function listThumbnails({ workout, exercisesAlternatives }: Pick<WorkoutStore, 'workout' | 'exercisesAlternatives'>) {
  const slots = workout?.circuits.flatMap(({ circuit }) => circuit.circuitExercises) ?? [];
  const addresses = slots.map(({ id, exercise }) => {
    const { videos } = exercisesAlternatives[id] ?? exercise;
    return videos?.find(({ type }) => type === ExerciseVideoTypes.Excerpt)?.video.thumbnailUrl;
  });
  return [...new Set(addresses.filter((address) => typeof address === 'string'))];
}
