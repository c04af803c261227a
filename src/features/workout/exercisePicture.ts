import { ExerciseVideoTypes } from '@/definitions/graphql/generated';
import type { Exercise } from './workoutSession';

/** The short film of it, over and over. */
export const getExerciseClip = (exercise?: Pick<Exercise, 'videos'> | null) =>
  exercise?.videos?.find(({ type }) => type === ExerciseVideoTypes.Excerpt)?.video;

/** Of its clip, as wide as that; an exercise without a film has its own picture. */
export const getExerciseStill = (exercise: Pick<Exercise, 'image' | 'videos'>) =>
  getExerciseClip(exercise)?.thumbnailUrl ?? exercise.image?.thumbnailUrl;

/** The exercise's small picture, or else the first one of its clip. */
export function getExercisePicture(exercise: Pick<Exercise, 'image' | 'videos'>): string | undefined {
  return exercise.image?.thumbnailUrl ?? getExerciseClip(exercise)?.thumbnailUrl ?? undefined;
}
