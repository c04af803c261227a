export const postSignUp = {
  notifications: {
    title: '要我們陪妳\n堅持下去嗎？',
    list: ['訓練提醒', '社群挑戰', '鼓勵、建議和訓練小技巧', '教練與客服團隊的訊息', '還有更多！'],
    button: '好，開啟通知',
    skip: '晚點再說',
  },
} as const;
