import type { ReactElement } from 'react';

import { JoinableChallenge } from '@/features/challenges/JoinableChallenge';
import { OngoingChallenge } from '@/features/challenges/OngoingChallenge';
import { useChallengeCompleted, useChallengeDayCompleted } from '@/features/challenges/useChallengeCelebrations';
import { useIsChallengeOver } from '@/features/challenges/useIsChallengeOver';
import { type OngoingChallengeState, useOngoingChallenge } from '@/features/challenges/useOngoingChallenge';
import { useHideExploreBadges } from './useHideExploreBadges';

function getCard(challenge: OngoingChallengeState): ReactElement | null {
  const { upcomingChallenge, ongoingChallenge, challengeJoined } = challenge;
  if (upcomingChallenge || (ongoingChallenge && !challengeJoined)) return <JoinableChallenge challenge={challenge} />;
  return ongoingChallenge ? <OngoingChallenge challenge={challenge} /> : null;
}

/** What stands over the catalogue while a challenge is coming or under way; nothing without one. */
export function useChallengeCard(): { card: ReactElement | null; isLoading: boolean } {
  const challenge = useOngoingChallenge({ completeRestDaysOnMount: true });
  useIsChallengeOver(challenge);
  useChallengeDayCompleted(challenge);
  useChallengeCompleted(challenge);
  useHideExploreBadges(challenge);

  const { ongoingChallenge, currentWorkout, currentRestDay, isError, isLoading } = challenge;
  const isDayUnknown = ongoingChallenge && !currentWorkout && !currentRestDay && !isError;
  return { card: getCard(challenge), isLoading: isLoading || isDayUnknown };
}
