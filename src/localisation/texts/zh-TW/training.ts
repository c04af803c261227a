export const training = {
  recovery: '瑜伽',
  stretching: '伸展',
  workoutsCount: {
    multiple: ' 個訓練',
  },
} as const;
