export const popup = {
  gotItLabel: 'Got it',
} as const;
