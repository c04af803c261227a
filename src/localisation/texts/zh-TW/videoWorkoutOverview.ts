export const videoWorkoutOverview = {
  bodyFocus: '訓練部位',
  duration: '時間',
} as const;
