import { healthConnect, type HealthRecords } from '../../platform/healthConnect';
import type { HealthManager, WeekOfHealthValues } from './healthManager';
import { type HealthValues, isNutritionKey, type NutritionKey } from './healthValues';
import { dayWindow, toDayKey, weekWindow } from './healthWindows';

const noNutrition: Record<NutritionKey, number> = { calories: 0, carbs: 0, proteins: 0, fats: 0 };

function sumStepsByDay(records: HealthRecords['Steps'][]): Record<string, number> {
  const days: Record<string, number> = {};
  for (const { startTime, count } of records) {
    const day = toDayKey(startTime);
    days[day] = (days[day] ?? 0) + count;
  }
  return days;
}

function sumNutritionByDay(records: HealthRecords['Nutrition'][]): Record<string, Record<NutritionKey, number>> {
  const days: Record<string, Record<NutritionKey, number>> = {};
  for (const { startTime, energy, totalCarbohydrate, protein, totalFat } of records) {
    const day = (days[toDayKey(startTime)] ??= { ...noNutrition });
    day.calories += Math.round(energy?.inKilocalories ?? 0);
    day.carbs += Math.round(totalCarbohydrate?.inGrams ?? 0);
    day.proteins += Math.round(protein?.inGrams ?? 0);
    day.fats += Math.round(totalFat?.inGrams ?? 0);
  }
  return days;
}

/** Over Android's Health Connect. */
export const healthConnectManager: HealthManager = {
  async init() {
    if (!(await healthConnect.initialize())) throw new Error('Health Connect not initialized');
    if (!(await healthConnect.requestReadPermission(['Steps', 'Nutrition']))) {
      throw new Error('The permission is not granted');
    }
  },

  async getValuesForDate(keys, date) {
    await healthConnect.initialize();
    const values: HealthValues = {};
    if (keys.includes('steps')) values.steps = (await healthConnect.sum('Steps', dayWindow(date))).COUNT_TOTAL;
    if (keys.some(isNutritionKey)) {
      const totals = await healthConnect.sum('Nutrition', dayWindow(date));
      values.calories = Math.round(totals.ENERGY_TOTAL.inKilocalories);
      values.carbs = Math.round(totals.TOTAL_CARBOHYDRATE_TOTAL.inGrams);
      values.proteins = Math.round(totals.PROTEIN_TOTAL.inGrams);
      values.fats = Math.round(totals.TOTAL_FAT_TOTAL.inGrams);
    }
    return values;
  },

  async getValuesForWeek(keys, date) {
    await healthConnect.initialize();
    const window = weekWindow(date);
    const steps = keys.includes('steps') ? sumStepsByDay(await healthConnect.read('Steps', window)) : {};
    const nutrition = keys.some(isNutritionKey)
      ? sumNutritionByDay(await healthConnect.read('Nutrition', window))
      : {};
    const week: WeekOfHealthValues = {};
    for (const day of new Set([...Object.keys(steps), ...Object.keys(nutrition)])) {
      week[day] = { steps: steps[day] ?? 0, ...(nutrition[day] ?? noNutrition) };
    }
    return week;
  },
};
