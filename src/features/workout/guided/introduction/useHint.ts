import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { useHaptics } from '@/components/press/useHaptics';
import { useLocalWorkoutContext } from '../../player/localWorkoutContext';
import { type PauseOwner, usePause } from '../../workoutSession';

interface Hint {
  owner: PauseOwner;
  isShown: boolean;
  /** `start` and `end` begin an animation and resolve after a second. A long entrance can still be running then. */
  start: () => Promise<void>;
  end: () => Promise<void>;
  onClosed: () => void;
}

/** Plays a hint's entrance, then pauses the workout until the hint is closed. Returns the function that closes it. */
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
    // A quick press can close the hint before `start` resolves. The workout must not be paused then.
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
