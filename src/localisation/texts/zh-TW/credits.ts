export const credits = {
  iconCreditsPrefix: '圖示由 ',
  iconCreditsMiddle: ' 的 ',
  iconCreditsSuffix: '製作',
  voice:
    '教練的中文語音取自 <site> 中由 <author> 錄製的錄音，依 <licence> 授權使用。我們把單音節接成句子，調整了長短、音高和音量，並加上一點空間感。錄音的製作者並未參與或推薦這個 App。',
  sounds: '聲音',
  fonts: '字型',
  font: '{{name}}：<site> 上 <author> 的作品',
  icons: '圖示',
  libraries: '程式庫',
} as const;
