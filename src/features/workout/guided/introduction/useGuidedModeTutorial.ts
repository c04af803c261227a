import { useEffect, useState } from 'react';

import { useInterfaceStore } from '@/store/modules/interface';
import { useSettingsStore, WorkoutMode } from '@/store/modules/userSettings';
import { useWorkoutStore } from '../../workoutSession';

/** For a member who trains in guided mode and has never tried the immersive one. It counts as seen once it opens. */
export function useGuidedModeTutorial() {
  const [isShown, setIsShown] = useState(false);
  const isNews = useSettingsStore(
    ({ workoutMode, triedWorkoutModes, immersiveWorkoutTutorialSeen }) =>
      workoutMode === WorkoutMode.GUIDED && !triedWorkoutModes.immersive && !immersiveWorkoutTutorialSeen,
  );
  const isCountdownShown = useInterfaceStore((state) => state.workoutCountdownDisplayed);
  // A new session is started a moment before its countdown opens: its own delay spans that moment.
  const isRunning = useWorkoutStore((state) => state.isStarted && !state.pauseHolds.startDelay?.session);
  const isWanted = isNews && isRunning && !isCountdownShown;

  useEffect(() => {
    if (!isWanted) return;
    // eslint-disable-next-line react-hooks/set-state-in-effect -- the conditions end with the first showing, the tutorial stays
    setIsShown(true);
    useSettingsStore.getState().setImmersiveWorkoutTutorialSeen(true);
  }, [isWanted]);

  return [isShown, setIsShown] as const;
}
