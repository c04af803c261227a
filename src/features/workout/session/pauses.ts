import { now } from '@/utils/clock';
import type { PauseHold, PauseOwner, SetTimerOwner, WorkoutSessionState } from './sessionState';
import type { GetState, SetState } from './storeAccess';

export interface SetIsPausedOptions {
  shouldPauseMusic?: boolean;
  /** Whose pause it is: "member" when absent. */
  owner?: PauseOwner;
}

export interface PauseActions {
  /** Holds the session still, or lets go of the owner's own hold; the music can play on. */
  setIsPaused: (isPaused: boolean, options?: SetIsPausedOptions) => void;
  /** The member's own pause, without the music. */
  setIsWorkoutPaused: (isPaused: boolean) => void;
  /** For what lies over a timed set: it waits, and all else goes on. */
  holdSetTimer: (owner: SetTimerOwner, isHeld: boolean) => void;
}

/** The session runs again when nobody holds it any more. */
export function changeHold(session: WorkoutSessionState, owner: PauseOwner, hold: PauseHold) {
  const pauseHolds = { ...session.pauseHolds, [owner]: hold };
  const holds = Object.values(pauseHolds);
  const isPaused = holds.some((each) => each.session);
  return {
    pauseHolds,
    isPaused,
    isWorkoutMusicPaused: holds.some((each) => each.music),
    // Time away from the app counts only from the end of the pause.
    ...(session.isPaused && !isPaused && session.goingBackground && { lastRegisteredTime: new Date(now()) }),
  };
}

export const letGo = (session: WorkoutSessionState, owner: PauseOwner) =>
  changeHold(session, owner, { session: false, music: false });

export function createPauses(set: SetState, get: GetState): PauseActions {
  return {
    setIsPaused: (isPaused, { shouldPauseMusic = isPaused, owner = 'member' } = {}) =>
      set((state) => changeHold(state, owner, { session: isPaused, music: shouldPauseMusic })),
    setIsWorkoutPaused(isPaused) {
      const shouldPauseMusic = get().pauseHolds.member?.music ?? false;
      get().setIsPaused(isPaused, { shouldPauseMusic });
    },
    holdSetTimer: (owner, isHeld) => set(({ setTimerHolds }) => ({ setTimerHolds: { ...setTimerHolds, [owner]: isHeld } })),
  };
}
