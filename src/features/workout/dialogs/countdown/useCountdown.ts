import { useModal } from '@/components/modals/useModal';
import { useInterfaceStore } from '@/store/modules/interface';
import { useSettingsStore } from '@/store/modules/userSettings';
import { StartCountdownModal } from './StartCountdownModal';
import { useLocalWorkoutContext } from '../../player/localWorkoutContext';

interface CountdownOptions {
  /** For the immersive player, which lies on its side. */
  horizontal?: boolean;
  onClose?: () => void;
  /** The last entry of the workout follows. */
  isLastSet?: boolean;
}

/** Answers how to open the start countdown. */
export function useCountdown() {
  const { openModal } = useModal();
  const playSounds = useSettingsStore(({ workoutSounds }) => workoutSounds);
  const { setIsUiPaused } = useLocalWorkoutContext();

  return ({ horizontal = false, onClose, isLastSet = false }: CountdownOptions = {}) => {
    // From now and not from its first drawing: no set may begin in between.
    useInterfaceStore.getState().setWorkoutCountdownDisplayed(true);
    openModal({
      ModalComponent: StartCountdownModal,
      modalProps: { playSounds, setIsUiPaused, horizontal, onClose, isLastSet },
      position: horizontal ? 'center' : 'bottom',
      transparentOverlay: true,
      disableOverlayAction: true,
      gestureEnabled: false,
    });
  };
}
