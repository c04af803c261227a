import { useStatsQuery } from '@/definitions/graphql/generated';
import { roundUsersCount } from './roundUsersCount';

export function useJoinedUsersCount(): number {
  const { data } = useStatsQuery({});
  return roundUsersCount(data?.stats.numberOfTrustingUsers);
}
