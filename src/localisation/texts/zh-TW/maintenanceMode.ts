export const maintenanceMode = {
  hi: '嗨！{{firstName}}',
  emphasis: 'Veza 正在維護中⋯',
  paragraphs:
    '我們正在幫 App 做點保養，讓妳之後練得更順。妳的進度都好好保存著，我們很快就回來。\n\n趁這段時間喝口水、動動肩膀，再深呼吸一下，好好犒賞自己！',
  bottomBarText: '在這段時間，妳可以⋯',
  serviceStatusLabel: '查看服務狀態',
  socialMediaLabel: '逛逛我們的 Facebook',
  helpText1: '有問題嗎？',
  helpText2: '我們很樂意幫忙',
} as const;
