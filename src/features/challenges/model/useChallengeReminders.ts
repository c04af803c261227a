import { useEffect, useEffectEvent, useState } from 'react';

import { keyValueStorage } from '@/platform/keyValueStorage';
import { willRing } from '@/utils/localNotifications';
import { useStoredText } from '@/utils/useStoredText';
import { challengeKeys } from './challengeStorage';

/** Raised once a challenge, when the last workout day is first seen done. */
function useFullProgress(challengeId: string | undefined, isAllDone: boolean) {
  const [raisedFor, setRaisedFor] = useState<string>();
  useEffect(() => {
    if (!challengeId || !isAllDone) return;
    const key = challengeKeys.fullProgressShown(challengeId);
    const raiseOnce = async () => {
      if (await keyValueStorage.getItem(key)) return;
      setRaisedFor(challengeId);
      await keyValueStorage.setItem(key, 'true');
    };
    raiseOnce().catch(() => undefined);
  }, [challengeId, isAllDone]);
  return [Boolean(challengeId) && raisedFor === challengeId, () => setRaisedFor(undefined)] as const;
}

/** A sign-out has taken it back, also from whoever signs in next: the bell promises only what will ring. */
function useStartReminder(challengeId: string | undefined) {
  const [text, save] = useStoredText(challengeId && challengeKeys.startReminder(challengeId));
  const isOn = text === 'true';
  const compare = useEffectEvent(async () => {
    if (!(await willRing('challengeStarts'))) await save('false');
  });
  useEffect(() => {
    if (isOn) compare().catch(() => undefined);
  }, [isOn]);
  return [isOn, (enabled: boolean) => save(String(enabled))] as const;
}

/** The hints that point at her progress, and the reminder of the start. */
export function useChallengeReminders(challengeId: string | undefined, isAllDone: boolean) {
  const [progressSeen, setProgressSeen] = useStoredText(challengeId && challengeKeys.progressSeen(challengeId));
  const [upcomingChallengeNotificationEnabled, setUpcomingChallengeNotificationEnabled] = useStartReminder(challengeId);
  const [displayCompletedProgress, setFullProgressionSeenForChallenge] = useFullProgress(challengeId, isAllDone);
  return {
    displayCheckYourProgress: progressSeen === null,
    setProgressionSeenForChallenge: () => setProgressSeen('true'),
    displayCompletedProgress,
    setFullProgressionSeenForChallenge,
    upcomingChallengeNotificationEnabled,
    setUpcomingChallengeNotificationEnabled,
  };
}
