import { GraphQLErrorResponse } from '@/api/GraphQLErrorResponse';
import { queryClient } from '@/api/queryClient';
import {
  useGetCurrentProgramProgressionSummaryQuery,
  useGetMostRecentWorkoutHistoryInWeekQuery,
  useGetProgramQuery,
  type GetCurrentProgramProgressionSummaryQuery,
  type GetMostRecentWorkoutHistoryInWeekQuery,
  type GetProgramQuery,
} from '@/definitions/graphql/generated';
import { useProfileStore } from '@/store/modules/userProfile';

export type Program = GetProgramQuery['program'];
export type ProgramWeek = Program['weeks'][number];
export type WeekHistory = GetMostRecentWorkoutHistoryInWeekQuery['mostRecentWorkoutHistoryInWeek'];

export const summaryKey = useGetCurrentProgramProgressionSummaryQuery.getKey();

/** No failure, offline included: the former summary stays. */
export const refetchSummary = () => queryClient.refetchQueries({ queryKey: summaryKey, exact: true });

export const getActiveProgramId = () => useProfileStore.getState().activeProgramId ?? '';

export const findWeek = (program?: Program | null, weekId?: string | null): ProgramWeek | null =>
  program?.weeks.find(({ programWeek }) => programWeek.id === weekId) ?? null;

export const getWorkoutIds = ({ programWeek }: ProgramWeek) => programWeek.items.flatMap(({ workout }) => workout?.id ?? []);

export const isItemDone =
  (history: WeekHistory | undefined) =>
  ({ workoutId, itemPositionInWeek }: { workoutId: string; itemPositionInWeek: number }) =>
    history?.some((done) => done.workoutId === workoutId && done.position === itemPositionInWeek) ?? false;

/** What is known at this moment: an operation that waited must not go by what was drawn when it began. */
export function readProgression() {
  const programKey = useGetProgramQuery.getKey({ id: getActiveProgramId() });
  const program = queryClient.getQueryData<GetProgramQuery>(programKey)?.program ?? null;
  const summary =
    queryClient.getQueryData<GetCurrentProgramProgressionSummaryQuery>(summaryKey)?.currentProgramProgressionSummary;
  const week = findWeek(program, summary?.currentProgramWeekId);
  const historyKey = useGetMostRecentWorkoutHistoryInWeekQuery.getKey({ weekId: week?.programWeek.id ?? '' });
  const workoutsDone =
    queryClient.getQueryData<GetMostRecentWorkoutHistoryInWeekQuery>(historyKey)?.mostRecentWorkoutHistoryInWeek;
  return { program, summary, week, historyKey, workoutsDone };
}

/** The member has no progression in her programme yet. */
export function isMissingProgression(error: Error): boolean {
  if (!(error instanceof GraphQLErrorResponse)) return false;
  const extensions = error.data[0]?.extensions;
  return (extensions?.exception?.status ?? extensions?.response?.statusCode) === 404;
}
