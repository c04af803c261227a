export const passwordInputErrors = {
  doesNotMatch: '兩次輸入的密碼不一樣',
} as const;
