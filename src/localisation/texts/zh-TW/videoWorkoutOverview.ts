export const videoWorkoutOverview = {
  bodyFocus: '鍛鍊部位',
  duration: '時間',
} as const;
