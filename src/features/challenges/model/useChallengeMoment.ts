import { useIsFocused } from '@react-navigation/native';
import { useEffectEvent, useLayoutEffect, useState } from 'react';

import { now } from '@/utils/clock';
import { onEvery } from '@/utils/useNow';
import { type ChallengeProgram, computeDatesForEachItem } from '../challengeDays';
import { type ChallengePhase, getChallengePhase } from '../challengePhase';
import { getNextRelease } from './countdown';

interface ChallengeMoment {
  /** The challenge that was looked at last. */
  challengeId?: string;
  phase: ChallengePhase;
  /** Of the current day. In the minute between two days it stays with the one that has closed. */
  dayIndex: number | null;
  nextRelease: number;
}

/** Where the challenge stands at `time`. */
function lookAt(challenge: ChallengeProgram | undefined, time: number, before: ChallengeMoment): ChallengeMoment {
  const days = challenge ? computeDatesForEachItem(challenge) : [];
  const dayIndex = days.findIndex(({ startDate, endDate }) => startDate.getTime() < time && time < endDate.getTime());
  const lastIndex = before.challengeId === challenge?.id ? before.dayIndex : null;
  return {
    challengeId: challenge?.id,
    phase: getChallengePhase(challenge, time),
    dayIndex: dayIndex < 0 ? lastIndex : dayIndex,
    nextRelease: getNextRelease(time).getTime(),
  };
}

const isSame = (one: ChallengeMoment, other: ChallengeMoment) =>
  (Object.keys(one) as (keyof ChallengeMoment)[]).every((key) => one[key] === other[key]);

/** Watches the clock while the screen is in front, and draws anew only when something has begun or ended. */
export function useChallengeMoment(challenge: ChallengeProgram | undefined, onOver: () => void): ChallengeMoment {
  const isFocused = useIsFocused();
  const [moment, setMoment] = useState<ChallengeMoment>({ phase: 'none', dayIndex: null, nextRelease: 0 });
  const look = useEffectEvent(() => {
    const next = lookAt(challenge, now(), moment);
    if (isSame(next, moment)) return;
    setMoment(next);
    // Another challenge in its place tells its own story.
    if (next.challengeId === moment.challengeId && moment.phase === 'ongoing') {
      if (next.phase !== 'ongoing') onOver();
    }
  });
  // Before the screen shows it: a challenge without its phase would flash up.
  useLayoutEffect(() => {
    // eslint-disable-next-line react-hooks/set-state-in-effect -- the clock is what is watched here
    look();
    return isFocused ? onEvery(1000, () => look()) : undefined;
  }, [challenge, isFocused]);
  return moment;
}
