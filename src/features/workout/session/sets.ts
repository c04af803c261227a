import { isNumber } from '@/utils/numbers';
import { getSetIndexesIndexFromSetIndexes } from './playOrder';
import { getProgression } from './consequences';
import type { SetHistoryValues, SetIndexes, SetPosition } from './sessionState';
import { getTrialTimeLeft } from './clocks';
import { findOpenSet, type SetBounds } from './queries';
import type { GetState, SetState } from './storeAccess';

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
  /**
   * Takes what she has typed; the rest of the set's values stays. Tells nobody: inputs show what was typed by
   * themselves, and the next redraw of anything else is right.
   */
  setSetHistory: (change: SetPosition & { history: Partial<SetHistoryValues> }) => void;
  /** Follows every move by itself. */
  onPositionInWorkoutChanges: () => void;
  /** Moves bring it along; another mode counts other sets. */
  updateProgressionPercentage: () => void;
}

/** Entries that stay as they are keep their identity, so that their rows need no redraw. */
function mark(list: SetIndexes[], isCompleted: (entry: SetIndexes, position: number) => boolean): SetIndexes[] {
  return list.map((entry, position) => {
    const completed = isCompleted(entry, position);
    return completed === entry.completed ? entry : { ...entry, completed };
  });
}

const NO_REST = { isResting: false, restingTimer: 0, currentRestingDuration: 0 };

export function createSets(set: SetState, get: GetState): SetActions {
  /** A press that comes after the rest has ended changes nothing. */
  function changeRest(change: (restingTimer: number) => number) {
    if (!get().isResting) return;
    set(({ restingTimer }) => ({ restingTimer: change(restingTimer), isRestingTimerPaused: false }));
    get().onRestTimerChanges();
  }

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
      const update = { workoutSetIndexes, isSetTimerPaused: true };

      const next = findOpenSet(workoutSetIndexes, at);
      const rest = getCircuitExerciseRestingDurationFromSetIndexes(target);
      // After a time trial she only logs what she did, and after the last set there is nothing to rest for.
      if (rest !== null && !options.skipFollowingRest && next >= 0 && getTrialTimeLeft(get()) > 0) {
        const resting = { isResting: true, isRestingTimerPaused: false, restingTimer: rest, currentRestingDuration: rest };
        set({ ...update, ...resting, currentIndex: at });
      } else {
        set({ ...update, ...NO_REST, currentIndex: next >= 0 ? next : at });
      }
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
        ...NO_REST,
        currentIndex: at,
        currentSetTimer: 0,
        isSetTimerPaused: true,
      });
    },

    jumpToNextUncompletedSet(position = get().getCurrentSetIndexes()) {
      const next = position ? get().getNextUncompletedSetIndex(position) : -1;
      set(({ currentIndex }) => ({
        currentIndex: next >= 0 ? next : currentIndex,
        isResting: false,
        currentRestingDuration: 0,
        currentSetTimer: 0,
      }));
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

    previous: () => set(({ currentIndex }) => ({ currentIndex: Math.max((currentIndex ?? 0) - 1, 0) })),

    increaseRestingTime: (milliseconds) => changeRest((time) => time + milliseconds),
    decreaseRestingTime: (milliseconds) => changeRest((time) => time - milliseconds),
    skipRest: () => changeRest(() => -1),
    discardRest: () => set({ ...NO_REST, currentSetTimer: 0 }),

    setSetHistory({ history, ...position }) {
      const { workoutSetIndexes: list } = get();
      const at = getSetIndexesIndexFromSetIndexes(position, list);
      if (at < 0) return;
      const { history: known } = list[at];
      const { weight, scored } = { ...known, ...history };
      // Who only logs a weight can hand the score back as it was.
      const isScoreEntered = history.isScoreEntered ?? (isNumber(scored) && (known.isScoreEntered || scored !== known.scored));
      // A new entry in the same list: what was drawn of the old one must not be taken for the present one.
      list[at] = {
        ...list[at],
        history: {
          weight: Math.max(weight, 0),
          scored: Math.max(scored, 0),
          ...(isScoreEntered && { isScoreEntered }),
        },
      };
    },

    onPositionInWorkoutChanges() {
      if (get().isStarted) void get().updateOngoingWorkout();
    },

    updateProgressionPercentage: () => set((state) => ({ progression: getProgression(state) })),
  };
}
