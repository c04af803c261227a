import { createContext, use, type SetStateAction } from 'react';

export type ActiveOutro = 'workout' | 'warmup';

/** What the layers of the immersive player share: which of them is open, and the ways through the workout. */
export interface ImmersiveWorkoutContextValue {
  isPauseOverlayVisible: boolean;
  isWorkoutOptionsVisible: boolean;
  isMusicMiniPlayerOpen: boolean;
  isQuitMenuOpen: boolean;
  isWorkoutTrackingOverlayVisible: boolean;
  /** Belongs to the session: the intro plays once in it. */
  isIntroDone: boolean;
  activeOutro?: ActiveOutro;

  setIsWorkoutOptionsVisible: (isVisible: boolean) => void;
  setIsMusicMiniPlayerOpen: (isOpen: boolean) => void;
  setIsWorkoutTrackingOverlayVisible: (isVisible: boolean) => void;
  setIsQuitMenuOpen: (change: SetStateAction<boolean>) => void;
  setIsIntroDone: (isDone: boolean) => void;

  /** Her own pause, and the overlay that goes with it. */
  togglePauseOverlay: (isVisible: boolean) => void;
  /** Counts down to the current set, whose clock then starts. */
  startCountdown: () => void;
  goNextExercise: () => void;
  goPreviousExercise: () => void;
  openExerciseInfoModal: () => void;
  /** The callback runs once she has chosen, also when the swap came to nothing. */
  openSwapExerciseModal: (onSwapped?: () => void) => void;
  showWorkoutPlan: () => void;
}

export const ImmersiveWorkoutContext = createContext({} as ImmersiveWorkoutContextValue);

/** Empty outside the immersive player. */
export const useImmersiveWorkout = () => use(ImmersiveWorkoutContext);
