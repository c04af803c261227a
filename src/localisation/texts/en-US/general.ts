export const general = {
  workout: 'Workout',
} as const;
