import { useNow } from '../../../utils/useNow';
import { getHoursMinutesSecondsCountdown } from '../model/countdown';
import type { OngoingChallengeState } from '../useOngoingChallenge';

/** As the card had it when she joined; a link knows the challenge alone. */
export type JoinedChallenge = Partial<OngoingChallengeState> & Pick<OngoingChallengeState, 'challengeProgram'>;

/** The days until it begins, 1 at least. */
export function useDaysToGo({ upcomingChallenge, challengeProgram }: JoinedChallenge): number {
  const time = useNow(null);
  if (!upcomingChallenge || !challengeProgram) return 1;
  return getHoursMinutesSecondsCountdown(challengeProgram.startDate, time).days || 1;
}
