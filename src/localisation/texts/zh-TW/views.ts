export const views = {
  blog: '部落格',
  recipes: '食譜',
  profile: '個人檔案',
  explore: '探索',
  homepage: '今天',
} as const;
