export const editProfile = {
  submitButton: '儲存',
  title: '編輯個人檔案',
  subtitle: '打造專屬於妳的體驗',
  addPicture: '新增個人照片',
  changePicture: '更換個人照片',
  dateOfBirth: '生日',
  chooseDateOfBirth: '選擇妳的生日',
  chooseDateInfo: '年滿 13 歲才能使用這個 App。',
} as const;
