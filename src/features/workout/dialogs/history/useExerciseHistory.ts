import { getHistoryExercisesSummary } from '@/api/Exercise';
import { useModal } from '@/components/modals/useModal';
import type { CircuitExercise, Exercise } from '../../workoutSession';
import { WorkoutHistoryModal } from './WorkoutHistoryModal';

interface Done {
  circuitExercise: Pick<CircuitExercise, 'type'>;
  /** The one that she does: perhaps an alternative. */
  exercise: Exercise;
}

/** Answers how to show what she has done in an exercise so far. */
export function useExerciseHistory() {
  const { openModal } = useModal();
  return ({ circuitExercise, exercise }: Done) =>
    openModal({
      ModalComponent: WorkoutHistoryModal,
      modalProps: {
        currentCircuitExercise: circuitExercise,
        currentExercise: exercise,
        title: exercise.translations.title,
        fetchHistory: async () => {
          const answer = await getHistoryExercisesSummary({ exerciseId: exercise.id, type: circuitExercise.type });
          return answer.exerciseHistoriesSummary;
        },
      },
    });
}
