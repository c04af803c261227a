import { requestGraphQL } from '@/api/graphql';
import { ResetUserSwappedExercisesDocument, SwapUserExerciseDocument } from '@/definitions/graphql/generated';
import { isSameSlot } from './playOrder';
import type { Exercise, SetPosition } from './sessionState';
import type { GetState, SetState } from './storeAccess';

interface Swap extends Pick<SetPosition, 'circuitIndex' | 'circuitExerciseIndex'> {
  circuitExerciseId: string;
  selectedAlternative: Exercise;
}

export interface SwapActions {
  /** Fails, and changes nothing, when the backend can't be told. */
  selectAlternativeForExercise: (swap: Swap) => Promise<void>;
  resetSwappedExercises: () => Promise<void>;
}

export function createSwaps(set: SetState, get: GetState): SwapActions {
  return {
    async selectAlternativeForExercise({ circuitIndex, circuitExerciseIndex, circuitExerciseId, selectedAlternative }) {
      const { fullWorkout } = get();
      const alternativeExerciseId = selectedAlternative.id;
      get().holdSetTimer('swap', true);
      try {
        await requestGraphQL(SwapUserExerciseDocument, {
          input: { workoutId: fullWorkout?.id ?? '', circuitExerciseId, alternativeExerciseId },
        });
      } finally {
        get().holdSetTimer('swap', false);
      }
      // Another workout was opened meanwhile.
      if (get().fullWorkout !== fullWorkout) return;

      // Read now: the clocks and sets went on.
      const { exercisesAlternatives, workout, workoutSetIndexes, getCurrentSetIndexes } = get();
      const slot = workout?.circuits[circuitIndex]?.circuit.circuitExercises[circuitExerciseIndex];
      const { [circuitExerciseId]: present, ...others } = exercisesAlternatives;
      const isBackToOwn = slot?.exercise.id === alternativeExerciseId;
      const swapped = {
        exercisesAlternatives: isBackToOwn ? others : { ...others, [circuitExerciseId]: selectedAlternative },
      };
      // What she logged stays when she chose the exercise that she is doing.
      if ((present ?? slot?.exercise)?.id === alternativeExerciseId) {
        set(swapped);
        return;
      }
      const isOfSlot = (entry?: SetPosition) => isSameSlot(entry, { circuitIndex, circuitExerciseIndex });
      set({
        ...swapped,
        ...(isOfSlot(getCurrentSetIndexes()) && { currentSetTimer: 0 }),
        workoutSetIndexes: workoutSetIndexes.map((entry) =>
          isOfSlot(entry) ? { ...entry, history: { scored: slot?.sets[entry.exerciseSetIndex]?.reps ?? 0, weight: 0 } } : entry,
        ),
      });
    },

    async resetSwappedExercises() {
      const { fullWorkout } = get();
      await requestGraphQL(ResetUserSwappedExercisesDocument, { workoutId: fullWorkout?.id ?? '' });
      if (get().fullWorkout === fullWorkout) set({ exercisesAlternatives: {} });
    },
  };
}
