export const sort = {
  recipe_mostRecent: 'Most recent',
  recipe_fastestToPrepareFirst: 'Fastest to prepare',
  recipe_lessCaloriesFirst: 'Less calories',
} as const;
