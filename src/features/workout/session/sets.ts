import { CircuitExerciseType } from '../../../definitions/graphql/generated';
import { getSetIndexesIndexFromSetIndexes } from './playOrder';
import type { SetHistoryValues, SetIndexes, SetPosition } from './sessionState';
import { getTrialTimeLeft } from './clocks';
import { findOpenSet, type SetBounds } from './queries';
import type { GetState, SetState } from './storeAccess';
import { isImmersive } from './workoutMode';

export interface CompleteSetOptions {
  shouldCompleteAllPreviousSets?: boolean;
  shouldUncompleteAllFollowingSets?: boolean;
  skipFollowingRest?: boolean;
}

export interface SetActions {
  /** Closes the set and the earlier ones of its circuit; then its rest runs, or the next open set becomes current. */
  completeSet: (position: SetPosition, options?: CompleteSetOptions) => void;
  completeCurrentSet: (options?: CompleteSetOptions) => void;
  /** Opens the set and the later ones of its circuit, and goes there. */
  uncompleteSet: (position: SetPosition, options?: CompleteSetOptions) => void;
  jumpToNextUncompletedSet: (position?: SetPosition) => void;
  goToFirstUncompletedSet: (bounds: SetBounds) => void;
  previous: () => void;
  increaseRestingTime: (milliseconds: number) => void;
  decreaseRestingTime: (milliseconds: number) => void;
  skipRest: () => void;
  discardRest: () => void;
  /** Redraws nothing: inputs show what was typed by themselves. */
  setSetHistory: (change: SetPosition & { history: SetHistoryValues }) => void;
  /** For whoever watches `currentIndex`. Sets of repetitions begin with their clock stopped: a player that counts them starts it. */
  onPositionInWorkoutChanges: () => void;
  /** For whoever watches the play order and `currentIndex`. */
  updateProgressionPercentage: () => void;
}

/** Entries that stay as they are keep their identity, so that their rows need no redraw. */
function mark(list: SetIndexes[], isCompleted: (entry: SetIndexes, position: number) => boolean): SetIndexes[] {
  return list.map((entry, position) => {
    const completed = isCompleted(entry, position);
    return completed === entry.completed ? entry : { ...entry, completed };
  });
}

export function createSets(set: SetState, get: GetState): SetActions {
  return {
    completeSet(target, options = {}) {
      const { workoutSetIndexes: list, getCircuitExerciseRestingDurationFromSetIndexes } = get();
      const at = getSetIndexesIndexFromSetIndexes(target, list);
      if (at < 0) return;
      const workoutSetIndexes = mark(list, (entry, position) => {
        if (options.shouldCompleteAllPreviousSets && position < at) return true;
        if (options.shouldUncompleteAllFollowingSets && position > at) return false;
        if (!list[at].warmup && entry.warmup) return true;
        if (entry.circuitIndex !== target.circuitIndex) return entry.completed;
        return position <= at || entry.completed;
      });
      const update = { workoutSetIndexes, currentIndex: at, isSetTimerPaused: true };

      const rest = getCircuitExerciseRestingDurationFromSetIndexes(target);
      // After a time trial she only logs what she did.
      if (rest !== null && !options.skipFollowingRest && getTrialTimeLeft(get()) > 0) {
        set({ ...update, currentRestingDuration: rest, restingTimer: rest, isRestingTimerPaused: false, isResting: true });
        return;
      }
      const next = findOpenSet(workoutSetIndexes, at);
      if (next < 0) set(update);
      else set({ ...update, currentIndex: next, isResting: false, restingTimer: 0, currentRestingDuration: 0 });
    },

    completeCurrentSet(options) {
      const current = get().getCurrentSetIndexes();
      if (current) get().completeSet(current, options);
    },

    uncompleteSet(target, options = {}) {
      const { workoutSetIndexes: list } = get();
      const at = getSetIndexesIndexFromSetIndexes(target, list);
      if (at < 0) return;
      const workoutSetIndexes = mark(list, (entry, position) => {
        if (options.shouldCompleteAllPreviousSets && position < at) return true;
        const isOfCircuit = entry.circuitIndex === target.circuitIndex;
        if (!isOfCircuit && !options.shouldUncompleteAllFollowingSets) return entry.completed;
        return position < at && entry.completed;
      });
      set({
        workoutSetIndexes,
        currentIndex: at,
        restingTimer: 0,
        currentSetTimer: 0,
        isSetTimerPaused: true,
        isResting: false,
      });
    },

    jumpToNextUncompletedSet(position = get().getCurrentSetIndexes()) {
      const next = position ? get().getNextUncompletedSetIndex(position) : -1;
      if (next >= 0) set({ currentIndex: next, isResting: false, currentRestingDuration: 0, currentSetTimer: 0 });
    },

    goToFirstUncompletedSet(bounds) {
      const first = get().getFirstUncompletedSet(bounds);
      if (!first.found) return;
      const position = {
        circuitIndex: first.circuitIndex,
        circuitExerciseIndex: first.exerciseIndex,
        exerciseSetIndex: first.setIndex,
      };
      set({ currentIndex: getSetIndexesIndexFromSetIndexes(position, get().workoutSetIndexes) });
    },

    previous: () => set(({ currentIndex }) => ({ currentIndex: (currentIndex ?? 0) - 1 })),

    increaseRestingTime: (milliseconds) =>
      set(({ restingTimer }) => ({ restingTimer: restingTimer + milliseconds, isRestingTimerPaused: false })),

    decreaseRestingTime(milliseconds) {
      set(({ restingTimer }) => ({ restingTimer: restingTimer - milliseconds, isRestingTimerPaused: false }));
      get().onRestTimerChanges();
    },

    skipRest() {
      set({ isRestingTimerPaused: false, restingTimer: -1 });
      get().onRestTimerChanges();
    },

    discardRest: () => set({ isResting: false, restingTimer: 0, currentSetTimer: 0 }),

    setSetHistory({ history, ...position }) {
      const entry = get().getWorkoutSetIndexesFromSetIndexes(position);
      if (entry) entry.history = history;
    },

    onPositionInWorkoutChanges() {
      const { workout, isStarted, getCurrentCircuitExercise, updateOngoingWorkout } = get();
      const slot = getCurrentCircuitExercise();
      if (!workout || !slot) return;
      set({ currentSetTimer: 0, ...(slot.type === CircuitExerciseType.Reps && { isSetTimerPaused: true }) });
      if (isStarted) void updateOngoingWorkout();
    },

    updateProgressionPercentage() {
      const { getTotalSetsCompleted, workoutTotalNumberOfSets, workoutTotalNumberOfSetsExcludingWarmup } = get();
      const excludeWarmup = !isImmersive();
      const total = excludeWarmup ? workoutTotalNumberOfSetsExcludingWarmup : workoutTotalNumberOfSets;
      set({ progression: total ? Math.floor((getTotalSetsCompleted({ excludeWarmup }) * 100) / total) : 0 });
    },
  };
}
