import { appleHealthManager } from './appleHealthManager';

jest.mock('@/platform/appleHealth', () => ({
  appleHealth: {
    readDailySteps: async () => [{ startDate: new Date(2026, 2, 3), value: 4200 }],
    readNutrition: async (nutrient: string) =>
      nutrient === 'protein' ? [8, 7].map((hour) => ({ startDate: new Date(2026, 2, 4, hour), value: 0.4 })) : [],
  },
}));

test('a day is rounded as a whole, a week sample by sample, and a day has only what was recorded', async () => {
  const date = new Date(2026, 2, 4, 20);
  expect(await appleHealthManager.getValuesForDate(['proteins', 'fats'], date)).toEqual({ proteins: 1 });
  expect(await appleHealthManager.getValuesForWeek(['steps', 'proteins'], date)).toEqual({
    '2026-03-03': { steps: 4200 },
    '2026-03-04': { proteins: 0 },
  });
});
