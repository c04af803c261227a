export const recipe = {
  list: {
    breakfast: 'Breakfast',
    lunch: 'Lunch',
    dinner: 'Dinner',
    snack: 'Snack',
    notFoundTitle: 'No recipes found',
    notFoundMessage: 'No recipes match your filters! Try disabling them or changing them.',
  },
  filter: {
    prepTimeShort: '< 15 MIN',
    prepTimeMedium: '15-30 MIN',
    prepTimeLong: '> 30 MIN',
    cookTimeShort: '< 15 MIN',
    cookTimeMedium: '15-30 MIN',
    cookTimeLong: '> 30 MIN',
    lowCalories: '< 200',
    mediumCalories: '200-400',
    highCalories: '> 400',
    title: 'Filter Recipes',
    prepTimeFilter: 'Prep Time',
    cookTimeFilter: 'Cook Time',
    caloriesFilter: 'Kcal',
    recipeCount: {
      multiple: ' recipes',
      unique: ' recipe',
    },
  },
  search: {
    emptyTitle: 'Your search results are going to appear here',
    emptyMessage: 'Hungry but out of ideas? Try “avocado” for example 🥑',
  },
  favorites: {
    noFavoritesText:
      'Tap the heart on any recipe that makes your mouth water and it’ll be waiting for you here.',
    noFavoritesTitle: 'No favorite recipes',
  },
  ingredientsTabTitle: 'ingredients',
  preparationTabTitle: 'Preparation',
  step: 'Step {{stepNumber}}',
  servings: 'Servings',
} as const;
