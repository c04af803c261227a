import { useWorkoutStore } from './workoutStore';

/** What the session is at. Redraws when one of these changes, not with the clocks. */
export function useCurrentExercise() {
  return {
    currentExercise: useWorkoutStore((state) => state.getCurrentExercise()),
    currentCircuitExercise: useWorkoutStore((state) => state.getCurrentCircuitExercise()),
    currentSet: useWorkoutStore((state) => state.getCurrentSet()),
    currentSetIndexes: useWorkoutStore((state) => state.getCurrentSetIndexes()),
    currentCircuit: useWorkoutStore((state) => state.getCurrentCircuit()),
  };
}
