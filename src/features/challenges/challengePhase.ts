import { addDays } from 'date-fns/addDays';
import { addHours } from 'date-fns/addHours';
import { setHours } from 'date-fns/setHours';
import { subMinutes } from 'date-fns/subMinutes';

import type { GetClosestTimeLimitedProgramQuery } from '../../definitions/graphql/generated';
import { getHourOfDayByTimezoneOffset } from '../../utils/date';

export type ChallengeProgram = GetClosestTimeLimitedProgramQuery['closestTimeLimitedProgram'];
export type ChallengePhase = 'none' | 'upcoming' | 'ongoing' | 'over';

/** The first day lasts until it is 16:00 in UTC, on the member's clock; the others follow from there. */
function getEndOfFirstDay(start: Date): Date {
  const sameDay = setHours(start, Math.trunc(getHourOfDayByTimezoneOffset()));
  return start < sameDay ? sameDay : addDays(sameDay, 1);
}

/** The end of the last day; every day after the first closes a minute before the next would open. */
export function getOngoingChallengeEndDate(challenge?: ChallengeProgram | null): Date | null {
  const days = challenge?.weeks[0]?.programWeek.items.length;
  if (!challenge || !days) return null;
  const endOfFirstDay = getEndOfFirstDay(new Date(challenge.startDate));
  return days === 1 ? endOfFirstDay : subMinutes(addHours(endOfFirstDay, 24 * (days - 1)), 1);
}

/** At `time`: `useNow` while drawing. */
export function getChallengePhase(challenge: ChallengeProgram | null | undefined, time: number): ChallengePhase {
  if (!challenge) return 'none';
  const start = new Date(challenge.startDate).getTime();
  if (time < start) return 'upcoming';
  const end = getOngoingChallengeEndDate(challenge);
  return end && time > start && time < end.getTime() ? 'ongoing' : 'over';
}
