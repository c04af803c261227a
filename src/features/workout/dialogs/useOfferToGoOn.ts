import { useModal } from '@/components/modals/useModal';
import { useWorkoutStore } from '../workoutSession';
import { WorkoutIsPaused } from './WorkoutIsPaused';

/** For a control that works only while the workout runs: offers to let it go on, and then to do what she had asked for. */
export function useOfferToGoOn() {
  const { openModal } = useModal();
  return (andThen: () => void) => {
    const resumeWorkout = () => {
      void useWorkoutStore.getState().resumeWorkout({ resumeFromStart: false });
      andThen();
    };
    openModal({ ModalComponent: WorkoutIsPaused, modalProps: { resumeWorkout } });
  };
}
