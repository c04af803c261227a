export const favorites = {
  confirmTitle: '確定要取消收藏嗎？',
  favorite: '收藏：{{title}}',
} as const;
