export const article = {
  carbs: '碳水',
  fats: '脂肪',
  kcal: '大卡',
  proteins: '蛋白質',
  author: '作者 {{name}}',
} as const;
