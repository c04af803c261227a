import { type CircuitExercise, isSameSet, type SetIndexes, type SetPosition, useWorkoutStore } from '../../workoutSession';

interface PlannedSet extends SetPosition {
  warmup: boolean;
  circuitExercise: CircuitExercise;
}

/** One row of the plan: a set, or the rest that follows it. */
export type WorkoutPlanItem = PlannedSet & ({ type: 'exercise' } | { type: 'rest'; /** In seconds. */ duration: number });

/** The clocks when the plan was opened, in milliseconds. */
interface PlanTimers {
  currentSetTimer: number;
  workoutRestTimer: number;
}

/** What each row is given. */
export interface PlanRowProps {
  index: number;
  /** The row that is being played; -1 when there is none. */
  currentIndex: number;
  timers?: PlanTimers;
  closeMenu: (shouldResume?: boolean) => void;
}

/** Every set of the play order with its rest. */
export function getWorkoutPlanItems(): WorkoutPlanItem[] {
  const session = useWorkoutStore.getState();
  return session.workoutSetIndexes.flatMap((entry, position, list): WorkoutPlanItem[] => {
    const { circuitExercise } = session.getWorkoutItemsFromSetIndexes(entry);
    if (!circuitExercise) return [];
    const { circuitIndex, circuitExerciseIndex, exerciseSetIndex, warmup } = entry;
    const planned = { circuitIndex, circuitExerciseIndex, exerciseSetIndex, warmup, circuitExercise };
    const rest = session.getCircuitExerciseRestingDurationFromSetIndexes(entry);
    // Nothing is left to rest for after the last set.
    const isFollowedByRest = rest !== null && position < list.length - 1;
    return [
      { ...planned, type: 'exercise' },
      ...(isFollowedByRest ? [{ ...planned, type: 'rest' as const, duration: rest / 1000 }] : []),
    ];
  });
}

/** The row that is being played, or -1. */
export function findCurrentRow(items: WorkoutPlanItem[], current: SetIndexes | undefined, isResting: boolean): number {
  return items.findIndex((item) => item.type === (isResting ? 'rest' : 'exercise') && isSameSet(item, current));
}

/** A row before the current one is done, one after it hasn't begun. */
export function getRowProgress({ index, currentIndex }: PlanRowProps, getCurrentProgress: () => number): number {
  if (index !== currentIndex) return index < currentIndex ? 100 : 0;
  // A lengthened rest has more time left than it was planned to take.
  return Math.min(Math.max(getCurrentProgress(), 0), 100);
}
