import { useEffect, useEffectEvent } from 'react';

import { appState } from '../../../platform/appState';
import { useSettingsStore, WorkoutMode } from '../../../store/modules/userSettings';
import { setKeepAwake } from './keepAwake';
import { hasMusicBeenPlayedBefore } from '../sound/music/hasMusicBeenPlayedBefore';
import { useWorkoutStore } from './workoutStore';

/** Ties the session to the life of the workout screen. Run it once there, in every mode, from the overview on. */
export function useWorkoutSideEffects(): void {
  const workoutMode = useSettingsStore((settings) => settings.workoutMode);
  const isStarted = useWorkoutStore((state) => state.isStarted);
  const isCompleted = useWorkoutStore((state) => state.isCompleted);
  const currentIndex = useWorkoutStore((state) => state.currentIndex);
  const workoutSetIndexes = useWorkoutStore((state) => state.workoutSetIndexes);
  const session = useWorkoutStore.getState;

  useEffect(() => session().resetSetTimer(), [session, workoutMode]);
  useEffect(() => session().onStart(), [session, isStarted]);
  useEffect(() => session().updateProgressionPercentage(), [session, workoutSetIndexes, currentIndex]);
  useEffect(() => session().onPositionInWorkoutChanges(), [session, currentIndex]);

  const completeWhenDone = useEffectEvent(() => {
    const { areEverySetsCompleted, canGoNext, completeWorkout } = session();
    if (!isStarted || isCompleted || !areEverySetsCompleted()) return;
    if (workoutMode !== WorkoutMode.IMMERSIVE) void completeWorkout({ everySetCompleted: true });
    // After a change of mode the last open set can sit in the middle: the immersive player goes on to the end.
    else if (!canGoNext()) void completeWorkout({ force: true });
  });
  useEffect(() => completeWhenDone(), [currentIndex, isStarted, isCompleted, workoutSetIndexes]);

  useEffect(() => {
    // Read now, so that the first playlist knows whether she has heard the music.
    hasMusicBeenPlayedBefore.getValue().catch(() => undefined);
    const unsubscribe = appState.onChange((state) => {
      if (state === 'active') session().resumeFromBackground();
      else session().goBackground();
    });
    return () => {
      unsubscribe();
      setKeepAwake(false);
    };
  }, [session]);
}
