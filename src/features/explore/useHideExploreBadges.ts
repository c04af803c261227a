import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import type { ChallengeProgram } from '@/features/challenges/challengeDays';
import { getChallengePhase } from '@/features/challenges/challengePhase';
import { keyValueStorage } from '@/platform/keyValueStorage';
import { BadgeStates, useExploreBadgesStore } from '@/store/modules/exploreBadges';
import { now } from '@/utils/clock';
import { STORED_CHALLENGE } from './useExploreBadges';

const { NEUTRAL, HIDDEN } = BadgeStates;

/** The member has seen the challenge as soon as she looks at the explore screen. */
export function useHideExploreBadges({ challengeProgram }: { challengeProgram?: ChallengeProgram | null }): void {
  const isFocused = useIsFocused();
  const hide = useEffectEvent(() => {
    const phase = getChallengePhase(challengeProgram, now());
    if (phase === 'upcoming' || phase === 'ongoing') {
      useExploreBadgesStore.getState().setBadgesState({
        upcomingChallengeBadgeDisplayed: HIDDEN,
        // The start of the challenge is announced once more.
        ongoingChallengeBadgeDisplayed: phase === 'upcoming' ? NEUTRAL : HIDDEN,
      });
    }
    if (challengeProgram) keyValueStorage.setItem(STORED_CHALLENGE, challengeProgram.id).catch(() => undefined);
  });
  useEffect(() => {
    if (!isFocused) return undefined;
    hide();
    // She has also seen one that came while she was there.
    return () => hide();
  }, [isFocused]);
}
