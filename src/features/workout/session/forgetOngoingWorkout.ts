import { OngoingWorkoutManager } from './ongoingWorkout';
import { useWorkoutStore } from './workoutStore';

/** Ends the session first, or its next save would bring the record back. */
export async function forgetOngoingWorkout(): Promise<void> {
  useWorkoutStore.getState().reset();
  await new OngoingWorkoutManager().empty();
}
