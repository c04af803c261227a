import { ExerciseVideoTypes } from '../../definitions/graphql/generated';
import type { Exercise } from './workoutSession';

/** The exercise's small picture, or else the first one of its clip. */
export function getExercisePicture({ image, videos }: Pick<Exercise, 'image' | 'videos'>): string | undefined {
  const clip = videos?.find(({ type }) => type === ExerciseVideoTypes.Excerpt);
  return image?.thumbnailUrl ?? clip?.video.thumbnailUrl ?? undefined;
}
