export const deprecations = {
  fbAuthDropped: 'Veza 已不再支援 Facebook 登入，請使用重設密碼功能登入。',
} as const;
