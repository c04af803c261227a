export const firstStepsCompletionModal = {
  title: '太優秀了，{{name}}！',
  label: '第一步順利完成',
  motivationalText: '妳正一步步邁向更好的自己！',
  buttonLabel: '看看接下來有什麼',
} as const;
