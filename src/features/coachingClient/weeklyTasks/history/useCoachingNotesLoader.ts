import { useInfiniteFindCoachingNotesQuery } from '@/definitions/graphql/generated';
import { convertArrayDatesFromUTCToLocal } from '@/features/measurementTracker/measurementEntries';
import { getExerciseHistory, getPastNotes } from './exerciseHistory';

const LIMIT = 10;

/** The notes of the weeks before this one, their dates as moments, and the exercises that she filmed for them. */
export function useCoachingNotesLoader() {
  const query = useInfiniteFindCoachingNotesQuery(
    { params: { limit: LIMIT, offset: 0 } },
    {
      // Ends with the page that begins past the total.
      getNextPageParam: ({ publishedCoachingNotes: { offset, total } }) =>
        offset >= total ? undefined : { params: { limit: LIMIT, offset: offset + LIMIT } },
    },
  );
  const notes = query.data?.pages.flatMap(({ publishedCoachingNotes }) => publishedCoachingNotes.notes);
  const coachingNotes = notes && getPastNotes(convertArrayDatesFromUTCToLocal(notes));
  return { query, coachingNotes, exerciseFormTasks: coachingNotes && getExerciseHistory(coachingNotes) };
}

export type CoachingNotesQuery = ReturnType<typeof useCoachingNotesLoader>['query'];
