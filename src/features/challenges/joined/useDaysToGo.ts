import { useNow } from '@/utils/useNow';
import { getHoursMinutesSecondsCountdown } from '../model/countdown';
import type { OngoingChallengeState } from '../useOngoingChallenge';

/** The days until it begins, 1 at least. */
export function useDaysToGo({ upcomingChallenge, challengeProgram }: OngoingChallengeState): number {
  const time = useNow(null);
  if (!upcomingChallenge || !challengeProgram) return 1;
  return getHoursMinutesSecondsCountdown(challengeProgram.startDate, time).days || 1;
}
