import { useEffect, useEffectEvent } from 'react';

import { useWorkoutCompletionModal } from '../completion/useWorkoutCompletionModal';
import { BarePlayer } from '../player/bare/BarePlayer';
import { useWorkoutStore } from '../workoutSession';

/** The immersive player. It leads to the completion page by itself, when its outro has been seen. */
export function ImmersiveMode() {
  const isCompleted = useWorkoutStore((state) => state.isCompleted);
  const displayCompletionModal = useEffectEvent(useWorkoutCompletionModal().displayCompletionModal);
  useEffect(() => {
    if (isCompleted) displayCompletionModal();
  }, [isCompleted]);
  return <BarePlayer />;
}
