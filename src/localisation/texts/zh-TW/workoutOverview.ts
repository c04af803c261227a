export const workoutOverview = {
  reset: '還原',
  socialProof: '位 Veza 會員已經完成這個訓練！',
  withTrainer: '教練：{{trainer}}',
  instructions: '訓練說明',
  ratedExertion: '費力程度',
  descriptionPlaceholder: {
    text1: '嗨 {{firstName}}，我為妳錄了這個訓練的介紹影片。想看的話，只要點一下',
    text2: '「播放」按鈕',
    text3: '就可以囉 👆',
  },
} as const;
