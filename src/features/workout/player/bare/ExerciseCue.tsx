import { useEffect, useEffectEvent } from 'react';

import { useCurrentExercise, useWorkoutStore } from '../../workoutSession';
import { useExerciseAudioCue } from '../../sound/useExerciseAudioCue';
import { useWorkoutMusic } from '../../sound/music/WorkoutMusicProvider';
import { useInterfaceStore } from '../../../../store/modules/interface';

/** The trainer explains each exercise when it begins. */
export function ExerciseCue() {
  const { currentExercise, currentSetIndexes } = useCurrentExercise();
  const { setMusicDimmed } = useWorkoutMusic();
  const isWaiting = useWorkoutStore((state) => state.isResting || state.isPaused);
  const isCountdownShown = useInterfaceStore((state) => state.workoutCountdownDisplayed);
  const { setExerciseAudioCueActive } = useWorkoutStore.getState();

  const end = () => {
    setExerciseAudioCueActive(false);
    void setMusicDimmed?.(false);
  };
  const cue = useExerciseAudioCue(currentExercise?.sounds, { onFinish: end, onFailure: end });
  const begin = useEffectEvent(async () => {
    if (!cue.sound) return;
    setExerciseAudioCueActive(true);
    await setMusicDimmed?.(true);
    await cue.play();
  });
  const shouldBegin = currentSetIndexes?.exerciseSetIndex === 0 && !isWaiting && !isCountdownShown;
  const silence = useEffectEvent(() => {
    if (!useWorkoutStore.getState().isExerciseAudioCueActive) return;
    void cue.pause();
    end();
  });
  useEffect(() => {
    if (!shouldBegin) return undefined;
    void begin();
    return () => silence();
  }, [shouldBegin, currentExercise?.id]);
  return null;
}
