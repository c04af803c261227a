export const recipes = {
  recipeListItem: {
    viewAllButton: 'View all',
  },
  search: {
    inputPlaceholder: 'Search food...',
  },
  trending: 'Trending Right Now',
  allRecipesTabTitle: 'All recipes',
  favoritesTabTitle: 'Favorites',
} as const;
