export const recovery = {
  title: 'Stretching workouts',
} as const;
