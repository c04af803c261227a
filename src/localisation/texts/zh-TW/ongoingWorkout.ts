export const ongoingWorkout = {
  skipConfirmMessage: '這個訓練目前的進度和重量紀錄都會消失',
  startedOn: '開始日期',
  modalTitle: '還沒完成的訓練',
  modalMessage: '這個訓練還沒完成，App 就關閉了。\n\n妳想怎麼做呢？',
  resumeWorkout: '繼續訓練',
  remindMeLater: '晚點提醒我',
  deleteProgression: '刪除進度',
} as const;
