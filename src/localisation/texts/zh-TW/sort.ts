export const sort = {
  recipe_mostRecent: '最新',
  recipe_fastestToPrepareFirst: '準備最快',
  recipe_lessCaloriesFirst: '熱量最低',
} as const;
