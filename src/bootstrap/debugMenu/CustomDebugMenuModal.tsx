import { StackActions, useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { BaseModal } from '@/components/modals/BaseModal';
import { Text } from '@/components/text/Text';
import { CONTAINER_SIZES, viewportWidth } from '@/components/theme/metrics';
import { useProfileStore } from '@/store/modules/userProfile';
import { GrowthbookVariationsModal } from './GrowthbookVariationsModal';
import { impersonateUser } from './impersonateUser';
import { printPendingNotifications } from './pendingNotifications';
import { isElevated } from './roles';

export function CustomDebugMenuModal() {
  const navigation = useNavigation();
  const role = useProfileStore((state) => state.role);
  const openVariations = () =>
    navigation.dispatch(StackActions.replace('Modal', { ModalComponent: GrowthbookVariationsModal, position: 'center' }));
  return (
    <BaseModal position="bottom" withHandle>
      <View style={styles.content}>
        <Text look="title" align="center" accessibilityRole="header" style={styles.title}>
          Admin debug menu
        </Text>
        {isElevated(role) && (
          <Button type="secondary" onPress={impersonateUser}>
            🕵️ Impersonate a user
          </Button>
        )}
        <Button type="secondary" onPress={() => void printPendingNotifications()}>
          🔔 Print Pending Notifications
        </Button>
        <Button type="secondary" onPress={openVariations}>
          🧪 Change AB testing variations
        </Button>
      </View>
    </BaseModal>
  );
}

const styles = StyleSheet.create({
  content: { width: viewportWidth, maxWidth: CONTAINER_SIZES.L, gap: 12, padding: 24 },
  title: { marginBottom: 8, textTransform: 'capitalize' },
});
