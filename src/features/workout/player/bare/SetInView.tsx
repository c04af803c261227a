import { useEffect, useEffectEvent } from 'react';

import { useCountdown } from '../../dialogs/countdown/useCountdown';
import { immersiveModeInitialCountdownDone$ } from '../../sound/music/workoutMusicStatus';
import { useWorkoutStore } from '../../workoutSession';
import { useSettingsStore } from '../../../../store/modules/userSettings';

/** Says when a set is in view; whether its clock starts then is the session's affair. */
export function SetInView() {
  const isImmersive = useSettingsStore((settings) => settings.workoutMode === 'immersive');
  const currentIndex = useWorkoutStore((state) => state.currentIndex);
  const isHeld = useWorkoutStore((state) => state.isPaused || state.isResting);
  useEffect(() => useWorkoutStore.getState().releaseSetTimer(), [currentIndex, isHeld]);
  return isImmersive ? <ImmersiveSets /> : null;
}

/** The immersive player has an intro, and closes each set once its end was seen. */
function ImmersiveSets() {
  const openCountdown = useCountdown();
  const introduce = useEffectEvent(() => {
    const { isImmersiveModeIntroDone, setImmersiveModeIntroDone, releaseSetTimer } = useWorkoutStore.getState();
    const begin = () => {
      setImmersiveModeIntroDone(true);
      immersiveModeInitialCountdownDone$.next(true);
      releaseSetTimer();
    };
    if (isImmersiveModeIntroDone) begin();
    else openCountdown({ horizontal: true, onClose: begin });
  });
  useEffect(() => {
    introduce();
    return () => immersiveModeInitialCountdownDone$.next(false);
  }, []);

  const isSetOver = useWorkoutStore((state) => (state.getSetRemainingTime() ?? 0) < 0);
  useEffect(() => {
    if (isSetOver) useWorkoutStore.getState().completeCurrentSet();
  }, [isSetOver]);
  return null;
}
