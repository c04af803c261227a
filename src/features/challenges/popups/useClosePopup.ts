import { useModal } from '@/components/modals/useModal';
import { useHaptics } from '@/components/press/useHaptics';

/** What "Got it" does. */
export function useClosePopup(): () => void {
  const { closeModal } = useModal();
  const { triggerHaptic } = useHaptics();
  return () => {
    triggerHaptic('impactLight');
    closeModal();
  };
}
