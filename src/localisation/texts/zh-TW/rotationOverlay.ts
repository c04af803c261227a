export const rotationOverlay = {
  portrait: {
    title: '請架設好妳的手機！',
    description: '將手機橫放以體驗全螢幕模式',
  },
  landscape: {
    title: '太棒了！看來妳準備就緒！',
    confirmation: '不要再顯示此提醒',
  },
} as const;
