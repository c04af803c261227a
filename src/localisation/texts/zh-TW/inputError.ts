export const inputError = {
  required: '請填寫這個欄位',
  email: '請輸入有效的電子郵件',
} as const;
