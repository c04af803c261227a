import { logEvent } from '@/utils/analytics';
import { useWorkoutStore, type WorkoutStore } from '../workoutSession';

type Options = Parameters<WorkoutStore['completeWorkout']>[0];

/** She ends the workout herself; the session asks her first. */
export function completeByHand(options?: Pick<NonNullable<Options>, 'onConfirm' | 'onComplete'>): void {
  const { workout, progression, completeWorkout } = useWorkoutStore.getState();
  void logEvent('workout_manual_complete', {
    workoutId: workout?.id ?? '',
    workoutTitle: workout?.translations.title ?? '',
    completionPercentage: progression,
  });
  void completeWorkout({ manuallyCompleted: true, ...options });
}
