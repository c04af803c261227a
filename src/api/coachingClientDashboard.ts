import {
  GetCoachingClientMetricsDocument,
  type GetCoachingClientMetricsQueryVariables,
  GetUserHealthGoalsDocument,
  type GetUserHealthGoalsQueryVariables,
  GetUserHealthMetricsDocument,
  type GetUserHealthMetricsQueryVariables,
  UpsertUserHealthMetricsDocument,
  type UpsertUserHealthMetricsDTO,
  WeeklyUserHealthGoalsDocument,
  type WeeklyUserHealthGoalsQueryVariables,
} from '../definitions/graphql/generated';
import { now } from '../utils/clock';
import { convertToUTC } from '../utils/date';
import { requestGraphQL } from './graphql';

// These send dates as they are given: the backend takes a member's day from `convertToUTC`.

export const getCoachingClientMetrics = (variables: GetCoachingClientMetricsQueryVariables) =>
  requestGraphQL(GetCoachingClientMetricsDocument, variables);

export const getCoachingWeeklyGoals = (variables: WeeklyUserHealthGoalsQueryVariables) =>
  requestGraphQL(WeeklyUserHealthGoalsDocument, variables);

export const getUserHealthGoals = (variables: GetUserHealthGoalsQueryVariables) =>
  requestGraphQL(GetUserHealthGoalsDocument, variables);

export async function getHealthMetricsAndGoals(variables: GetUserHealthMetricsQueryVariables) {
  const [{ userHealthMetrics }, { userHealthGoals }] = await Promise.all([
    requestGraphQL(GetUserHealthMetricsDocument, variables),
    getUserHealthGoals(variables),
  ]);
  return { userHealthMetrics, userHealthGoals };
}

/** The backend keeps the values that an entry leaves out. */
export async function upsertUserHealthMetrics(input: UpsertUserHealthMetricsDTO | UpsertUserHealthMetricsDTO[]) {
  await requestGraphQL(UpsertUserHealthMetricsDocument, { input: [input].flat() });
}

type DayOfHealthMetrics = Omit<UpsertUserHealthMetricsDTO, 'date'> & { date: Date };

/** Stores what the phone knows of these days, given by local time; days to come are left out. */
export async function syncHealthDataWithDatabase(days: DayOfHealthMetrics[]): Promise<void> {
  const begun = days.filter(({ date }) => date.getTime() <= now());
  if (begun.length === 0) return;
  await upsertUserHealthMetrics(begun.map((day) => ({ ...day, date: convertToUTC(day.date) })));
}
