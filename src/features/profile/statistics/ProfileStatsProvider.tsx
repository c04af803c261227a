import { createContext, use, type ReactNode } from 'react';

import {
  useGetMuscleGroupsTrainedQuery,
  useGetProfileWorkoutHistoryQuery,
  useUserStatsQuery,
} from '@/definitions/graphql/generated';
import { useProgression } from '@/features/progression/useProgression';
import { useNow } from '@/utils/useNow';
import { getWeek } from './weeks';

/** Outside a provider there is nothing. */
const ProfileStatsContext = createContext({} as ProfileStatsContextValue);

export type ProfileStatsContextValue = ReturnType<typeof useProfileStats>;

/** What she has done of late and in all; read once for everything on the profile. */
export const useProfile = (): ProfileStatsContextValue => use(ProfileStatsContext);

export function ProfileStatsProvider({ children }: { children: ReactNode }) {
  return <ProfileStatsContext value={useProfileStats()}>{children}</ProfileStatsContext>;
}

/** As many as one week can have. */
const ALL_OF_A_WEEK = 100;

function useProfileStats() {
  // A profile that stays open over Sunday night goes on with the new week.
  const week = getWeek(useNow(60_000));
  const globalStats = useUserStatsQuery();
  const thisWeekStats = useUserStatsQuery(week);
  const { currentProgramProgressionSummary } = useProgression();
  const workoutHistory = useGetProfileWorkoutHistoryQuery({ limit: ALL_OF_A_WEEK, filters: { minDate: week.startDate } });
  const muscleGroupsTrained = useGetMuscleGroupsTrainedQuery(week);

  const queries = [globalStats, thisWeekStats, currentProgramProgressionSummary, workoutHistory, muscleGroupsTrained];
  return {
    globalStats,
    thisWeekStats,
    workoutHistory,
    muscleGroupsTrained,
    currentProgramProgressionSummary,
    anyLoadingOngoing: queries.some(({ isFetching }) => isFetching),
    anyNetworkErrorOccurred: queries.some(({ isError }) => isError),
    refetchAllFailedQueries() {
      for (const query of queries) if (query.isError) void query.refetch();
    },
  };
}
