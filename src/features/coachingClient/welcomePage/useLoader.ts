import { useGetSelfUserQuery } from '@/definitions/graphql/generated';
import { useProfileStore } from '@/store/modules/userProfile';

/**
 * Returns the member's name, and her first coach with the welcome film. Until the coach is known, the texts use the app's
 * name.
 */
export function useLoader() {
  const ownName = useProfileStore((profile) => profile.firstName);
  const { data } = useGetSelfUserQuery();
  const coach = data?.selfUser.coaches[0];
  return {
    studentName: data?.selfUser.firstName ?? ownName ?? '',
    coachName: coach?.firstName ?? 'Veza',
    lineId: coach?.coachDetails?.lineId ?? '',
    videoUrl: coach?.coachDetails?.video?.url ?? '',
  };
}
