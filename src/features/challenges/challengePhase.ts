import { type ChallengeProgram, getOngoingChallengeEndDate } from './challengeDays';

export type ChallengePhase = 'none' | 'upcoming' | 'ongoing' | 'over';

/** At `time`: `useNow` while drawing. */
export function getChallengePhase(challenge: ChallengeProgram | null | undefined, time: number): ChallengePhase {
  if (!challenge) return 'none';
  const start = new Date(challenge.startDate).getTime();
  if (time < start) return 'upcoming';
  const end = getOngoingChallengeEndDate(challenge);
  return end && time > start && time < end.getTime() ? 'ongoing' : 'over';
}
