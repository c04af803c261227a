export const recipes = {
  recipeListItem: {
    viewAllButton: '查看全部',
  },
  search: {
    inputPlaceholder: '搜尋料理或食材⋯',
  },
  trending: '現正熱門',
  allRecipesTabTitle: '所有食譜',
  favoritesTabTitle: '收藏',
} as const;
