import { CircuitExerciseType } from '@/definitions/graphql/generated';
import { useInterfaceStore } from '@/store/modules/interface';
import { useSettingsStore } from '@/store/modules/userSettings';
import { now } from '@/utils/clock';
import { getRepetitionTime, isOpenEnded } from './repetitions';
import type { SetTimerFlow, WorkoutSessionState } from './sessionState';
import type { GetState, SetState } from './storeAccess';
import { isImmersive } from './workoutMode';

const TICK = 1000;
const SAVING_PERIOD = 15_000;

export interface ClockActions {
  /** The tick, and how time spent in the background is fed back. */
  onTimeElapsed: (elapsed?: number) => void;
  onSetTimerChanges: () => void;
  onRestTimerChanges: () => void;
  /** Nothing when the set has no length. */
  getSetRemainingTime: () => number | undefined;
  pauseSetTimer: (options: { manual: boolean }) => void;
  /** She starts the set clock herself. */
  resumeSetTimer: () => void;
  /** The set is in view: starts its clock where it starts by itself. It can be called at any time. */
  releaseSetTimer: () => void;
  resetSetTimer: () => void;
  goBackground: () => void;
  resumeFromBackground: () => void;

  setIsSetTimerPaused: (value: boolean) => void;
  setIsRestingTimerPaused: (value: boolean) => void;
  setSetTimerFlow: (value: SetTimerFlow) => void;
  setIsResting: (value: boolean) => void;
  setIsStarted: (value: boolean) => void;
  setIsCompleted: (value: boolean) => void;
  setShouldResumeFromBackground: (value: boolean) => void;
  setImmersiveModeIntroDone: (value: boolean) => void;
  setIsWarmupCompletedOverlayVisible: (value: boolean) => void;
  setExerciseAudioCueActive: (value: boolean) => void;
}

/** Endless unless the workout is a time trial. */
export function getTrialTimeLeft({ workout, timer }: WorkoutSessionState): number {
  const { timeTrial, timeTrialDuration } = workout?.genericWorkout ?? {};
  return timeTrial && timeTrialDuration ? timeTrialDuration * 1000 - timer : Infinity;
}

export function createClocks(set: SetState, get: GetState): ClockActions {
  return {
    onTimeElapsed(elapsed = TICK) {
      const state = get();
      // What is being recorded has its length already.
      const isOver = state.isCompleted || state.isBlockingLoaderDisplayed;
      if (state.goingBackground || isOver || state.isPaused || !state.isStarted) return;
      const trialTimeLeft = getTrialTimeLeft(state);
      if (trialTimeLeft <= 0) return;

      const step = Math.min(elapsed, trialTimeLeft);
      const timer = state.timer + step;
      if (state.isSetTimerRunning()) {
        set({ currentSetTimer: state.currentSetTimer + step, timer });
        get().onSetTimerChanges();
      } else if (state.isResting && state.restingTimer > 0 && !state.isRestingTimerPaused) {
        set({ restingTimer: state.restingTimer - step, timer });
        get().onRestTimerChanges();
      } else {
        set({ timer });
      }

      const isTrialOver = step === trialTimeLeft;
      const { lastSavedTimer } = get();
      if (isTrialOver || lastSavedTimer === undefined || timer - lastSavedTimer >= SAVING_PERIOD) {
        void get().updateOngoingWorkout();
      }
      if (!isTrialOver) return;
      // Its clock stands from now on: it would never end.
      if (get().isResting) get().skipRest();
      void get().completeWorkout({ timeIsOver: true });
    },

    onSetTimerChanges() {
      const { isStarted, getSetRemainingTime, isLastSetOfWarmup, completeCurrentSet } = get();
      // One tick after the end, so that its beep is heard out.
      if (!isStarted || (getSetRemainingTime() ?? 0) >= 0) return;
      // The immersive player moves on by itself.
      if (isImmersive()) set({ isWarmupCompletedOverlayVisible: isLastSetOfWarmup() });
      else completeCurrentSet();
    },

    onRestTimerChanges() {
      const isOver = () => get().isResting && get().restingTimer <= 0;
      // A turn later, so that whoever listens to the rest still hears its end.
      if (isOver()) setTimeout(() => isOver() && get().jumpToNextUncompletedSet());
    },

    getSetRemainingTime() {
      const { currentSetTimer, getCurrentSet, getCurrentCircuitExercise, getCurrentExercise } = get();
      const set = getCurrentSet();
      if (!set || isOpenEnded(set)) return undefined;
      if (getCurrentCircuitExercise()?.type === CircuitExerciseType.Time) return set.reps * 1000 - currentSetTimer;
      if (!isImmersive()) return undefined;
      return set.reps * getRepetitionTime(getCurrentExercise()) - currentSetTimer;
    },

    pauseSetTimer: ({ manual }) => set({ isSetTimerPaused: true, setTimerFlow: manual ? 'manual' : 'auto' }),
    resumeSetTimer: () => set({ isSetTimerPaused: false, setTimerFlow: 'auto' }),
    releaseSetTimer() {
      const { isStarted, isSetTimerPaused, isResting, setTimerFlow, isImmersiveModeIntroDone, ...session } = get();
      const isHeld = !isStarted || isResting || setTimerFlow === 'manual' || session.areEverySetsCompleted();
      const isCovered = useInterfaceStore.getState().workoutCountdownDisplayed;
      // The immersive mode has no control to start a set.
      const startsItself = isImmersive() ? isImmersiveModeIntroDone : useSettingsStore.getState().autoLaunchSetTimer;
      const hasLength = session.getSetRemainingTime() !== undefined;
      if (isSetTimerPaused && !isHeld && !isCovered && startsItself && hasLength) set({ isSetTimerPaused: false });
    },
    resetSetTimer: () => set({ currentSetTimer: 0 }),

    goBackground() {
      set({ goingBackground: true, lastRegisteredTime: new Date(now()), shouldResumeFromBackground: false });
      // The phone can end the app from here on.
      if (get().isStarted) void get().updateOngoingWorkout();
    },

    resumeFromBackground() {
      const { goingBackground, isPaused, isCompleted, isResting, restingTimer, lastRegisteredTime } = get();
      set({ goingBackground: false, shouldResumeFromBackground: true });
      if (!goingBackground || !lastRegisteredTime || isPaused || isCompleted) return;
      const away = now() - lastRegisteredTime.getTime();
      const longest = isResting ? restingTimer : isImmersive() ? (get().getSetRemainingTime() ?? 0) : Infinity;
      // Below zero after a skipped rest, or when the phone's clock was set back.
      get().onTimeElapsed(Math.max(0, Math.min(away, longest)));
    },

    setIsSetTimerPaused: (isSetTimerPaused) => set({ isSetTimerPaused }),
    setIsRestingTimerPaused: (isRestingTimerPaused) => set({ isRestingTimerPaused }),
    setSetTimerFlow: (setTimerFlow) => set({ setTimerFlow }),
    setIsResting: (isResting) => set({ isResting }),
    setIsStarted: (isStarted) => set({ isStarted }),
    setIsCompleted: (isCompleted) => set({ isCompleted }),
    setShouldResumeFromBackground: (shouldResumeFromBackground) => set({ shouldResumeFromBackground }),
    setImmersiveModeIntroDone: (isImmersiveModeIntroDone) => set({ isImmersiveModeIntroDone }),
    setIsWarmupCompletedOverlayVisible: (isWarmupCompletedOverlayVisible) => set({ isWarmupCompletedOverlayVisible }),
    setExerciseAudioCueActive: (isExerciseAudioCueActive) => set({ isExerciseAudioCueActive }),
  };
}
