export const exerciseHistory = {
  personalRecords: '個人最佳紀錄',
} as const;
