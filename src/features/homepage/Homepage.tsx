import { useFocusEffect } from '@react-navigation/native';

import { useModal } from '../../components/modals/useModal';
import { PendingScreen } from '../../navigation/PendingScreen';
import { useProfileStore } from '../../store/modules/userProfile';
import { SetNewPasswordModal } from '../setNewPassword/SetNewPasswordModal';

/** So far the home screen only invites a member who came by a sign-in link to choose a password. */
export function Homepage() {
  const { openModal } = useModal();
  useFocusEffect(() => {
    if (!useProfileStore.getState().openNewPasswordPopup) return;
    openModal({ ModalComponent: SetNewPasswordModal, position: 'bottom', blurOverlay: true });
  });
  return <PendingScreen />;
}
