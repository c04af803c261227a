import { ProgramLevel, ProgramWorkoutDuration } from '@/definitions/graphql/generated';

/** In minutes. */
export const WORKOUT_DURATIONS_VALUES: Record<ProgramWorkoutDuration, { min: number; max: number }> = {
  [ProgramWorkoutDuration.Short]: { min: 5, max: 20 },
  [ProgramWorkoutDuration.Medium]: { min: 20, max: 40 },
  [ProgramWorkoutDuration.Long]: { min: 40, max: 60 },
};

const { Short, Medium, Long } = ProgramWorkoutDuration;

/** Short workouts are offered to beginners only. */
export const isShortOffered = (level: ProgramLevel = ProgramLevel.Beginner) => level === ProgramLevel.Beginner;
export const getOptions = (displayShortOption: boolean) => (displayShortOption ? [Short, Medium, Long] : [Medium, Long]);
