export const pictureViewer = {
  download: '儲存到手機',
  downloadSuccess: '照片已儲存到手機',
  replace: '更換',
  picture: '照片',
  confirm: {
    title: '確認刪除',
    message: '確定要刪除嗎？刪除後就無法復原。',
  },
} as const;
