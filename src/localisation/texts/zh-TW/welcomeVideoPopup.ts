export const welcomeVideoPopup = {
  title: '{{firstName}}，我有話想對妳說！',
  paragraph: '我們的首席教練 Liora 特別為妳錄了一段話，',
  paragraphEmphasis: '要陪妳用最快的速度{{programGoal}}。',
  watchNow: '立即觀看',
} as const;
