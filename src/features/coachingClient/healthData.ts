import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { parseISO } from 'date-fns/parseISO';

import { getCoachingClientMetrics, getHealthMetricsAndGoals, syncHealthDataWithDatabase } from '@/api/coachingClientDashboard';
import { getDailySurvey } from '@/api/daily-check-in';
import { currentSession } from '@/api/memberSession';
import type {
  GetCoachingClientMetricsQuery,
  UserHealthGoalsFieldsFragment,
  UserHealthMetricsFieldsFragment,
} from '@/definitions/graphql/generated';
import { useProfileStore } from '@/store/modules/userProfile';
import { now } from '@/utils/clock';
import { convertToUTC } from '@/utils/date';
import { healthManager } from './healthManager';
import { excludeFromRecord, type HealthValueKey, type HealthValues } from './healthValues';
import type { HealthMetrics } from './useCoachingClient';

export type DataType = 'all-data' | 'only-health-data';

type DayOfClient = GetCoachingClientMetricsQuery['coachingClientMetric'];

interface ServerData {
  goals: UserHealthGoalsFieldsFragment | null;
  metrics: UserHealthMetricsFieldsFragment | null;
  /** With "all-data" only; null when she has none that day. */
  measurementHistory?: DayOfClient['measurementHistory'];
  foodJournals?: DayOfClient['foodJournals'] | null;
}

export async function fetchCoachingClientDataFromServer(localDate: Date, dataType: DataType): Promise<ServerData> {
  const date = convertToUTC(localDate);
  if (dataType === 'all-data') {
    const { userHealthGoals, userHealthMetrics, measurementHistory, foodJournals } = (await getCoachingClientMetrics({ date }))
      .coachingClientMetric;
    return { goals: userHealthGoals, metrics: userHealthMetrics, measurementHistory, foodJournals };
  }
  const userId = useProfileStore.getState().id ?? '';
  const { userHealthGoals, userHealthMetrics } = await getHealthMetricsAndGoals({ date, userId });
  return { goals: userHealthGoals, metrics: userHealthMetrics };
}

/** A goal that the coach took away comes as null. */
export const withoutGaps = (goals: UserHealthGoalsFieldsFragment): HealthMetrics => ({
  calories: goals.calories ?? 0,
  proteins: goals.proteins ?? 0,
  carbs: goals.carbs ?? 0,
  fats: goals.fats ?? 0,
  steps: goals.steps ?? 0,
  water: goals.water ?? 0,
});

const DAYS_READABLE = 30;

/**
 * What the phone knows of a day that she pages back to. Android lets an app read thirty days back from the moment at
 * which she allowed it, so the first of them begins partway: there the backend's fuller figure stands.
 */
export async function fetchEarlierHealthData(keys: readonly HealthValueKey[], date: Date): Promise<HealthValues> {
  const values = await healthManager.getValuesForDate(keys, date);
  if (differenceInCalendarDays(now(), date) < DAYS_READABLE) return values;
  const { metrics } = await fetchCoachingClientDataFromServer(date, 'only-health-data');
  const fuller = Object.entries(values).map(([key, value]) => [key, Math.max(value, metrics?.[key as HealthValueKey] ?? 0)]);
  return Object.fromEntries(fuller);
}

/** What the phone knows of this day. */
export const fetchHealthDataForDate = (date: Date): Promise<HealthValues> =>
  healthManager.getValuesForDate(['steps', 'calories', 'carbs', 'fats', 'proteins'], date);

/** Sends what the phone knows of this week, without the steps of days on which she typed her own. */
export const syncLastWeekHealthData = (): Promise<void> =>
  currentSession().withLatest(async (check) => {
    const keys = ['calories', 'carbs', 'fats', 'proteins', 'steps'] as const;
    const week = await healthManager.getValuesForWeek(keys, new Date(now()));
    const days = await Promise.all(
      Object.entries(week).map(async ([day, values]) => {
        const date = parseISO(day);
        const { findCoachingClientDailySurvey: survey } = await getDailySurvey(convertToUTC(date));
        return { date, ...(survey?.isStepsManually ? excludeFromRecord(values, ['steps']) : values) };
      }),
    );
    check();
    await syncHealthDataWithDatabase(days);
  });
