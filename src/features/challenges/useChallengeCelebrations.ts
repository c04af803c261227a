import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

import { ConfettiForeground } from '../../components/decoration/ConfettiForeground';
import { useModal } from '../../components/modals/useModal';
import { keyValueStorage } from '../../platform/keyValueStorage';
import { isIOS } from '../../utils/os';
import { getChallengeItems } from './challengeDays';
import { challengeKeys } from './model/challengeStorage';
import { ChallengeCompletion } from './popups/ChallengeCompletion';
import { ChallengeWorkoutCompletion } from './popups/ChallengeWorkoutCompletion';
import type { OngoingChallengeState } from './useOngoingChallenge';

const celebration = { ModalForeground: ConfettiForeground, blurOverlay: isIOS };

/** Celebrates each day once. The day that completes the challenge has a celebration of its own. */
export function useChallengeDayCompleted(challenge: OngoingChallengeState): void {
  const { openModal } = useModal();
  const isFocused = useIsFocused();
  const { challengeProgram, completionPercentage, getHistoryForItem } = challenge;
  const celebrate = useEffectEvent(async () => {
    if (!challengeProgram) return;
    const key = challengeKeys.celebratedDays(challengeProgram.id);
    const celebrated: string[] = JSON.parse((await keyValueStorage.getItem(key)) ?? '[]');
    const workoutIds = getChallengeItems(challengeProgram).map(({ workout }) => workout?.id);
    const completed = workoutIds.filter(
      (workoutId): workoutId is string =>
        workoutId !== undefined && !celebrated.includes(workoutId) && Boolean(getHistoryForItem({ workoutId })),
    );
    const [workoutId] = completed;
    if (!workoutId) return;
    await keyValueStorage.setItem(key, JSON.stringify([...celebrated, ...completed]));
    // Of several days the first stands for all.
    const modalProps = { challenge, workoutId, completedIndex: workoutIds.indexOf(workoutId) };
    openModal({ ModalComponent: ChallengeWorkoutCompletion, modalProps, ...celebration });
  });
  useEffect(() => {
    if (isFocused && completionPercentage > 0 && completionPercentage !== 100) celebrate().catch(() => undefined);
  }, [isFocused, completionPercentage, challengeProgram]);
}

/** Celebrates the whole challenge, once. */
export function useChallengeCompleted(challenge: OngoingChallengeState): void {
  const { openModal } = useModal();
  const isFocused = useIsFocused();
  const isDone = useRef(false);
  const { challengeProgram, completionPercentage } = challenge;
  const celebrate = useEffectEvent(async () => {
    if (isDone.current || !challengeProgram) return;
    const key = challengeKeys.celebrated(challengeProgram.id);
    if ((await keyValueStorage.getItem(key)) || isDone.current) return;
    isDone.current = true;
    await keyValueStorage.setItem(key, 'true');
    openModal({ ModalComponent: ChallengeCompletion, modalProps: { challenge }, ...celebration });
  });
  useEffect(() => {
    if (isFocused && completionPercentage === 100) celebrate().catch(() => undefined);
  }, [isFocused, completionPercentage]);
}
