export const videoWorkoutOverview = {
  bodyFocus: 'Body Focus',
  duration: 'Duration',
} as const;
