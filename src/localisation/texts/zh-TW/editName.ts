export const editName = {
  confirmTitle: '提醒妳一下！',
} as const;
