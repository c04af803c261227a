import { useGetClosestTimeLimitedProgramQuery } from '../../definitions/graphql/generated';
import { PendingScreen } from '../../navigation/PendingScreen';
import { useHideExploreBadges } from './useHideExploreBadges';

/** So far the explore screen only takes the badge off its tab. */
export function Explore() {
  const { data } = useGetClosestTimeLimitedProgramQuery({}, { retry: false });
  useHideExploreBadges({ challengeProgram: data?.closestTimeLimitedProgram });
  return <PendingScreen />;
}
