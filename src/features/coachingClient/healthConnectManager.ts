import { healthConnect, type HealthRecords } from '../../platform/healthConnect';
import type { HealthManager, WeekOfHealthValues } from './healthManager';
import { type HealthValueKey, type HealthValues, isNutritionKey } from './healthValues';
import { dayWindow, toDayKey, weekWindow } from './healthWindows';

async function readOr<Result>(nothing: Result, reading: () => Promise<Result>): Promise<Result> {
  try {
    await healthConnect.initialize();
    return await reading();
  } catch {
    return nothing;
  }
}

/** Keeps only what is known, in whole numbers. */
function rounded(values: HealthValues): HealthValues {
  const known = Object.entries(values).filter(([, value]) => value !== undefined);
  return Object.fromEntries(known.map(([key, value]) => [key, Math.round(value)]));
}

const valuesOfMeal = ({ energy, totalCarbohydrate, protein, totalFat }: HealthRecords['Nutrition']): HealthValues =>
  rounded({
    calories: energy?.inKilocalories,
    carbs: totalCarbohydrate?.inGrams,
    proteins: protein?.inGrams,
    fats: totalFat?.inGrams,
  });

/** Over Android's Health Connect. */
export const healthConnectManager: HealthManager = {
  async init() {
    if (!(await healthConnect.initialize())) throw new Error('Health Connect not initialized');
    if (!(await healthConnect.requestReadPermission(['Steps', 'Nutrition']))) {
      throw new Error('The permission is not granted');
    }
  },

  async getValuesForDate(keys, date) {
    const window = dayWindow(date);
    const steps = keys.includes('steps') ? await readOr({}, () => healthConnect.sum('Steps', window)) : {};
    const food = keys.some(isNutritionKey) ? await readOr({}, () => healthConnect.sum('Nutrition', window)) : {};
    return rounded({
      steps: steps.COUNT_TOTAL,
      calories: food.ENERGY_TOTAL?.inKilocalories,
      carbs: food.TOTAL_CARBOHYDRATE_TOTAL?.inGrams,
      proteins: food.PROTEIN_TOTAL?.inGrams,
      fats: food.TOTAL_FAT_TOTAL?.inGrams,
    });
  },

  async getValuesForWeek(keys, date) {
    const window = weekWindow(date);
    const walks = keys.includes('steps') ? await readOr([], () => healthConnect.read('Steps', window)) : [];
    const meals = keys.some(isNutritionKey) ? await readOr([], () => healthConnect.read('Nutrition', window)) : [];

    const week: WeekOfHealthValues = {};
    const add = (startTime: string, values: HealthValues) => {
      const day = (week[toDayKey(startTime)] ??= {});
      for (const [key, value] of Object.entries(values) as [HealthValueKey, number][]) day[key] = (day[key] ?? 0) + value;
    };
    for (const { startTime, count } of walks) add(startTime, { steps: count });
    for (const meal of meals) add(meal.startTime, valuesOfMeal(meal));
    return week;
  },
};
