import { useModal } from '@/components/modals/useModal';
import { RoundVideoButton } from '@/features/video/RoundVideoButton';
import { I18n } from '@/localisation/I18n';
import { TVsPopup } from './TVsPopup';

/** Opens the choice of televisions. */
export function CustomCastButton(props: { onStartCasting: () => void }) {
  const { openModal } = useModal();
  return (
    <RoundVideoButton
      icon="cast"
      accessibilityLabel={I18n.t('followAlong.castWorkout')}
      onPress={() => openModal({ ModalComponent: TVsPopup, modalProps: props, position: 'bottom' })}
    />
  );
}
