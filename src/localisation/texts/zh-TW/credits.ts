export const credits = {
  iconCreditsPrefix: '圖示由 ',
  iconCreditsMiddle: ' 的 ',
  iconCreditsSuffix: '製作',
  icons: '圖示',
  libraries: '程式庫',
} as const;
