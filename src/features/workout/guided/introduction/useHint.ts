import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { useHaptics } from '@/components/press/useHaptics';
import { useLocalWorkoutContext } from '../../player/localWorkoutContext';
import { type PauseOwner, usePause } from '../../workoutSession';

interface Hint {
  owner: PauseOwner;
  isShown: boolean;
  /** Each resolves when its animation has been seen. */
  start: () => Promise<void>;
  end: () => Promise<void>;
  onClosed: () => void;
}

/** Plays a hint's entrance, holds the workout still while it is read, and answers what closes it. */
export function useHint({ owner, isShown, start, end, onClosed }: Hint): () => Promise<void> {
  const { triggerHaptic } = useHaptics();
  const { setIsUiPaused } = useLocalWorkoutContext();
  const [isRead, setIsRead] = useState(false);
  const isClosing = useRef(false);
  usePause(isRead, { owner });

  useEffect(() => {
    if (!isRead || !setIsUiPaused) return undefined;
    setIsUiPaused(true);
    return () => setIsUiPaused(false);
  }, [isRead, setIsUiPaused]);

  const enter = useEffectEvent(start);
  useEffect(() => {
    if (!isShown) return undefined;
    let isHere = true;
    // A quick press can close it before it has wholly come.
    void enter().then(() => isHere && !isClosing.current && setIsRead(true));
    return () => {
      isHere = false;
    };
  }, [isShown]);

  return async function onPressEnd() {
    if (isClosing.current) return;
    isClosing.current = true;
    triggerHaptic('impactLight');
    await end();
    isClosing.current = false;
    setIsRead(false);
    onClosed();
  };
}
