import {
  GetCoachingClientMetricsDocument,
  type GetCoachingClientMetricsQueryVariables,
  GetUserHealthGoalsDocument,
  GetUserHealthMetricsDocument,
  type GetUserHealthMetricsQueryVariables,
  UpsertUserHealthMetricsDocument,
  type UpsertUserHealthMetricsDTO,
  WeeklyUserHealthGoalsDocument,
  type WeeklyUserHealthGoalsQueryVariables,
} from '@/definitions/graphql/generated';
import { now } from '@/utils/clock';
import { convertToUTC } from '@/utils/date';
import { requestGraphQL } from './graphql';

// These send dates as they are given: the backend takes a member's day from `convertToUTC`.

export const getCoachingClientMetrics = (variables: GetCoachingClientMetricsQueryVariables) =>
  requestGraphQL(GetCoachingClientMetricsDocument, variables);

export const getCoachingWeeklyGoals = (variables: WeeklyUserHealthGoalsQueryVariables) =>
  requestGraphQL(WeeklyUserHealthGoalsDocument, variables);

export async function getHealthMetricsAndGoals(variables: GetUserHealthMetricsQueryVariables) {
  const [{ userHealthMetrics }, { userHealthGoals }] = await Promise.all([
    requestGraphQL(GetUserHealthMetricsDocument, variables),
    requestGraphQL(GetUserHealthGoalsDocument, variables),
  ]);
  return { userHealthMetrics, userHealthGoals };
}

/** The backend keeps the values that an entry leaves out. */
export async function upsertUserHealthMetrics(input: UpsertUserHealthMetricsDTO | UpsertUserHealthMetricsDTO[]) {
  await requestGraphQL(UpsertUserHealthMetricsDocument, { input: [input].flat() });
}

type DayOfHealthMetrics = Omit<UpsertUserHealthMetricsDTO, 'date'> & { date: Date };

/** Stores what the phone knows of these days, given by local time; days to come and days without a value are left out. */
export async function syncHealthDataWithDatabase(days: DayOfHealthMetrics[]): Promise<void> {
  const known = days.filter(
    ({ date, ...values }) => date.getTime() <= now() && Object.values(values).some((value) => value !== undefined),
  );
  if (known.length === 0) return;
  await upsertUserHealthMetrics(known.map((day) => ({ ...day, date: convertToUTC(day.date) })));
}
