import type { ReactElement } from 'react';

import { useGetClosestTimeLimitedProgramQuery } from '../../definitions/graphql/generated';
import { useHideExploreBadges } from './useHideExploreBadges';

/** What stands over the catalogue while a challenge is coming or under way; nothing without one. */
export function useChallengeCard(): { card: ReactElement | null; isLoading: boolean } {
  const { data, isLoading } = useGetClosestTimeLimitedProgramQuery({}, { retry: false });
  useHideExploreBadges({ challengeProgram: data?.closestTimeLimitedProgram });
  return { card: null, isLoading };
}
