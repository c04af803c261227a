export const general = {
  workout: '訓練',
} as const;
