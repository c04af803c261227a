export const favorites = {
  confirmTitle: '確定要取消收藏嗎？',
} as const;
