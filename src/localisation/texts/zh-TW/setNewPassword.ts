export const setNewPassword = {
  modal: {
    title: '歡迎回來',
    subtitle: '為帳號設定新密碼，下次登入會更輕鬆。',
    submit: '設定新密碼',
    cancel: '晚點再說',
  },
  view: {
    title: '設定新密碼',
    confirmTitle: '請再輸入一次密碼',
    hint: '為了保護妳的帳號，密碼必須包含：',
    passwordCharacters: '至少 {{count}} 個字元',
    passwordDigits: '至少一個數字',
  },
} as const;
