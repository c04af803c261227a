import type { CircuitExercise, Exercise, SetIndexes } from '../workoutSession';
import { useCurrentExercise } from '../workoutSession';

/** The set that the session is at, or during a rest the one just done. */
export interface PlayedSet {
  /** The one that she does: perhaps an alternative. */
  exercise: Exercise;
  circuitExercise: CircuitExercise;
  setIndexes: SetIndexes;
}

/** Nothing as long as there is no workout. */
export function usePlayedSet(): PlayedSet | undefined {
  const { currentExercise, currentCircuitExercise, currentSetIndexes } = useCurrentExercise();
  if (!currentExercise || !currentCircuitExercise || !currentSetIndexes) return undefined;
  return { exercise: currentExercise, circuitExercise: currentCircuitExercise, setIndexes: currentSetIndexes };
}
