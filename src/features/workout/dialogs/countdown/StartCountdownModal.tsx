import { useEffect, useEffectEvent, useState } from 'react';

import { useModal } from '@/components/modals/useModal';
import { useModalAndroidBackHandler } from '@/components/modals/useModalAndroidBackHandler';
import { useInterfaceStore } from '@/store/modules/interface';
import type { CountdownKey } from '../../sound/sounds';
import { Sounds } from './Sounds';
import { StartCountdownHorizontal } from './StartCountdownHorizontal';
import { StartCountdownVertical } from './StartCountdownVertical';

interface Props {
  onClose?: () => void;
  playSounds?: boolean;
  /** Holds what the countdown covers. */
  setIsUiPaused?: (isPaused: boolean) => void;
  horizontal?: boolean;
  isLastSet?: boolean;
}

/** Three, two, one, go. It closes by itself only. */
export function StartCountdownModal({ onClose, playSounds = true, setIsUiPaused, horizontal = false, isLastSet }: Props) {
  const { closeModal } = useModal();
  const { setWorkoutCountdownDisplayed } = useInterfaceStore.getState();
  const [step, setStep] = useState<CountdownKey>();
  useModalAndroidBackHandler({});

  const open = useEffectEvent(() => {
    setWorkoutCountdownDisplayed(true);
    setIsUiPaused?.(true);
  });
  useEffect(() => {
    open();
    // Also when the whole screen goes away in the middle of it.
    return () => useInterfaceStore.getState().setWorkoutCountdownDisplayed(false);
  }, []);

  const close = () => {
    closeModal();
    // First, for who asks in `onClose` whether the set may begin.
    setWorkoutCountdownDisplayed(false);
    onClose?.();
    setIsUiPaused?.(false);
  };

  return (
    <>
      {playSounds ? <Sounds playingSoundKey={step} type={horizontal ? 'alternative' : 'default'} /> : null}
      {horizontal ? (
        <StartCountdownHorizontal onNext={setStep} onClose={close} isLastSet={isLastSet} />
      ) : (
        <StartCountdownVertical onNext={setStep} onClose={close} />
      )}
    </>
  );
}
