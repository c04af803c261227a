import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { Button } from '../../components/buttons/Button';
import { useModal } from '../../components/modals/useModal';
import { I18n } from '../../localisation/I18n';
import { PendingScreen } from '../../navigation/PendingScreen';
import { useProfileStore } from '../../store/modules/userProfile';
import { CurrentProgram } from '../programs/CurrentProgram';
import { SetNewPasswordModal } from '../setNewPassword/SetNewPasswordModal';

/** So far the home screen shows her programme, and invites a member who came by a sign-in link to choose a password. */
export function Homepage() {
  const { openModal } = useModal();
  const navigation = useNavigation();
  const activeProgramId = useProfileStore((state) => state.activeProgramId);
  useFocusEffect(() => {
    if (!useProfileStore.getState().openNewPasswordPopup) return;
    openModal({ ModalComponent: SetNewPasswordModal, position: 'bottom', blurOverlay: true });
  });
  return (
    <PendingScreen>
      {activeProgramId ? (
        <View style={styles.program}>
          <CurrentProgram context="homepage" />
          <Button type="primaryOutlined" onPress={() => navigation.navigate('WeekPlanner')}>
            {I18n.t('homepage.customize')}
          </Button>
        </View>
      ) : null}
    </PendingScreen>
  );
}

const styles = StyleSheet.create({ program: { alignSelf: 'stretch', gap: 24, marginTop: 40 } });
