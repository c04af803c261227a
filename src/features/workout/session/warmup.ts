import { buildSession } from './buildSession';
import { findPosition, keepProgress, toPlayedList } from './keepProgress';
import type { GetState, SetState } from './storeAccess';

export interface WarmupActions {
  /** Goes to the first open set of the workout itself and closes the warm-up. */
  skipWarmup: () => void;
  /** Before a start: takes the warm-up in or leaves it out, and keeps what was done. */
  toggleWarmup: () => void;
}

export function createWarmup(set: SetState, get: GetState): WarmupActions {
  return {
    skipWarmup() {
      set(({ workoutSetIndexes, currentIndex }) => {
        const first = workoutSetIndexes.findIndex(({ warmup, completed }) => !warmup && !completed);
        return {
          currentIndex: first >= 0 ? first : currentIndex,
          workoutSetIndexes: workoutSetIndexes.map((entry) => (entry.warmup ? { ...entry, completed: true } : entry)),
        };
      });
    },

    toggleWarmup() {
      const { fullWorkout, workout, workoutSetIndexes: list, currentIndex, withWarmup, ongoingWorkoutManager } = get();
      if (!fullWorkout || !workout) return;
      const present = { workout, workoutSetIndexes: list };
      const session = buildSession(fullWorkout, !withWarmup);
      const saved = get().isResumable ? ongoingWorkoutManager?.ongoingWorkout : null;
      // The saved record still knows the warm-up's sets after the switch was off for a while.
      const known = saved?.workout && saved.workoutSetIndexes ? [toPlayedList(saved.workout, saved.workoutSetIndexes)] : [];
      const workoutSetIndexes = keepProgress([...known, present], session);
      const isBegun = workoutSetIndexes.some(({ completed }) => completed);
      const position = isBegun ? findPosition(present, currentIndex ?? 0, { ...session, workoutSetIndexes }) : 0;
      set({ ...session, workoutSetIndexes, currentIndex: position });
    },
  };
}
