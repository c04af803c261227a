export const recovery = {
  title: '伸展訓練',
} as const;
