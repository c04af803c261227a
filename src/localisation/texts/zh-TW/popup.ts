export const popup = {
  gotItLabel: '知道了',
} as const;
