export const preLogin = {
  helpLoginButton: {
    text1: '無法登入？',
    text2: '取得協助',
  },
  troubleLoginButton: {
    text1: '還需要其他協助嗎？',
    text2: '聯絡我們',
  },
} as const;
