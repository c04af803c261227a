export const landing = {
  rewards: {
    ios: {
      reward1: '今日 App',
      reward2: '最佳教練',
      reward3: '我們喜愛的 App',
    },
    android: {
      reward1: '2020\n年度最佳 App',
      reward2: '2020 最佳\n自我成長 App',
      reward3: '熱門 App',
    },
  },
  welcomeMessage: '練出妳最棒的\n體態！',
  logInButtonText: '已經有帳號了嗎？',
  logInButtonAction: '登入',
  signUp: '註冊',
} as const;
