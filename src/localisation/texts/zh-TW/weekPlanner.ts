export const weekPlanner = {
  savingYourWeek: '正在儲存妳的本週計畫⋯',
  day: '第 {{dayNumber}} 天',
  title: '妳的本週計畫',
  unsavedChangesTitle: '要儲存變更嗎？',
  unsavedChangesText: '妳調整了這週的安排，要儲存起來嗎？',
  moveEarlier: '往前移一天',
  moveLater: '往後移一天',
} as const;
