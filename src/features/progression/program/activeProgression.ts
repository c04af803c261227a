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
type Summary = GetCurrentProgramProgressionSummaryQuery['currentProgramProgressionSummary'];
export type WeekHistory = GetMostRecentWorkoutHistoryInWeekQuery['mostRecentWorkoutHistoryInWeek'];

export const summaryKey = useGetCurrentProgramProgressionSummaryQuery.getKey();

/** No failure, offline included: the former summary stays. */
export const refetchSummary = () => queryClient.refetchQueries({ queryKey: summaryKey, exact: true });

export const getActiveProgramId = () => useProfileStore.getState().activeProgramId ?? '';

/** The weeks as they follow each other, numbered anew: where editors have removed one their positions have a gap. */
export const readProgram = ({ program }: GetProgramQuery): Program => ({
  ...program,
  weeks: [...program.weeks].sort((one, other) => one.position - other.position).map((week, position) => ({ ...week, position })),
});

/** The week that the backend names. Where it names none, or one that is gone, she goes on with the first unfinished one. */
export function findCurrentWeek(program?: Program | null, summary?: Summary | null): ProgramWeek | null {
  if (!program || summary?.programId !== program.id) return null;
  const { currentProgramWeekId, weeksCompletionSummary } = summary;
  const isFinished = ({ programWeek }: ProgramWeek) =>
    weeksCompletionSummary.some(({ programWeekId, finished }) => finished && programWeekId === programWeek.id);
  return (
    program.weeks.find(({ programWeek }) => programWeek.id === currentProgramWeekId) ??
    program.weeks.find((week) => !isFinished(week)) ??
    program.weeks.at(-1) ??
    null
  );
}

export const getWorkoutIds = ({ programWeek }: ProgramWeek) => programWeek.items.flatMap(({ workout }) => workout?.id ?? []);

export const isItemDone =
  (history: WeekHistory | undefined) =>
  ({ workoutId, itemPositionInWeek }: { workoutId: string; itemPositionInWeek: number }) =>
    history?.some((done) => done.workoutId === workoutId && done.position === itemPositionInWeek) ?? false;

/** What is known at this moment: an operation that waited must not go by what was drawn when it began. */
export function readProgression() {
  const programKey = useGetProgramQuery.getKey({ id: getActiveProgramId() });
  const program = queryClient.getQueryData<GetProgramQuery>(programKey);
  const summary =
    queryClient.getQueryData<GetCurrentProgramProgressionSummaryQuery>(summaryKey)?.currentProgramProgressionSummary;
  const week = findCurrentWeek(program && readProgram(program), summary);
  const historyKey = useGetMostRecentWorkoutHistoryInWeekQuery.getKey({ weekId: week?.programWeek.id ?? '' });
  const workoutsDone =
    queryClient.getQueryData<GetMostRecentWorkoutHistoryInWeekQuery>(historyKey)?.mostRecentWorkoutHistoryInWeek;
  return { summary, week, historyKey, workoutsDone };
}

/** The member has no progression in her programme yet. */
export function isMissingProgression(error: Error): boolean {
  if (!(error instanceof GraphQLErrorResponse)) return false;
  const extensions = error.data[0]?.extensions;
  return (extensions?.exception?.status ?? extensions?.response?.statusCode) === 404;
}
