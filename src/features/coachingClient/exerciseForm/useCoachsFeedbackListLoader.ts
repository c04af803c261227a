import { useFindManyExerciseFormTasksQuery } from '@/definitions/graphql/generated';
import { useProfileStore } from '@/store/modules/userProfile';

/** What she has sent for an exercise, and what her coach answered. */
export function useCoachsFeedbackListLoader(exerciseId?: string) {
  const userId = useProfileStore((state) => state.id);
  return useFindManyExerciseFormTasksQuery(
    { input: { filters: { userId, exerciseId, hasSubmission: true } } },
    { enabled: Boolean(exerciseId) },
  );
}
