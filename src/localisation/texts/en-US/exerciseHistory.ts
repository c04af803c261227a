export const exerciseHistory = {
  personalRecords: 'Personal Records',
} as const;
