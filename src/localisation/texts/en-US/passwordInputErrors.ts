export const passwordInputErrors = {
  doesNotMatch: 'Passwords do not match',
} as const;
