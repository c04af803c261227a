export const training = {
  recovery: 'Yoga',
  stretching: 'Stretching',
  workoutsCount: {
    multiple: ' workouts',
  },
} as const;
