export const article = {
  carbs: 'Carbs',
  fats: 'Fat',
  kcal: 'kCal',
  proteins: 'Protein',
  author: 'By {{name}}',
} as const;
