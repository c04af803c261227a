import { useDialog } from '@/components/dialogs/useDialog';
import { I18n } from '@/localisation/I18n';
import { useWorkoutStore, type WorkoutStore } from '../../workoutSession';

export type AlternativeSelection = Parameters<WorkoutStore['selectAlternativeForExercise']>[0];

/** Answers what swaps an exercise. It never fails: she is told, and the exercise stays. */
export function useAlternativeExercises() {
  const { openLoader, closeLoader, openToast } = useDialog();
  return async (selection: AlternativeSelection): Promise<void> => {
    openLoader();
    try {
      await useWorkoutStore.getState().selectAlternativeForExercise(selection);
    } catch {
      openToast({ toastProps: { message: I18n.t('app.fetchError'), type: 'warning' }, toastDuration: 5000 });
    } finally {
      closeLoader();
    }
  };
}
