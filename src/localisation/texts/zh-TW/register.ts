export const register = {
  title: '註冊',
  subtitle: '建立妳的 Veza 帳號',
  submitButton: '完成註冊',
  passwordPlaceholder: '密碼（至少 {{minCharsCount}} 個字元、{{minDigitsCount}} 個數字）',
  accountAlreadyExists: '這個帳號已經註冊過囉',
} as const;
