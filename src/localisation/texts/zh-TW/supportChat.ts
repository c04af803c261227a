export const supportChat = {
  title: 'Veza 客服',
  greeting: '嗨！今天有什麼可以幫妳的嗎？',
  placeholder: '輸入訊息',
  send: '傳送',
  perhapsLost: '傳給客服的訊息可能沒有送達。',
} as const;
