import { useFormContext } from 'react-hook-form';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';

import { slideIntoView } from '@/components/animations/intoView';
import { useModal } from '@/components/modals/useModal';
import { TouchableScale } from '@/components/press/TouchableScale';
import { Text } from '@/components/text/Text';
import colors from '@/components/theme/colors';
import { I18n } from '@/localisation/I18n';
import { logEvent } from '@/utils/analytics';
import type { Credentials } from '../credentialRules';
import { ForgotPasswordModal } from '../magicLink/ForgotPasswordModal';

export function ForgotPasswordButton() {
  const { getValues } = useFormContext<Credentials>();
  const { openModal } = useModal();

  const openForgotPassword = () => {
    openModal({
      ModalComponent: ForgotPasswordModal,
      modalProps: { email: getValues('email') },
      position: 'bottom',
      blurOverlay: true,
    });
    void logEvent('forgot_password_modal_open');
  };

  return (
    <Animated.View style={[styles.row, slideIntoView({ delay: 300 })]}>
      <TouchableScale onPress={openForgotPassword} style={styles.button}>
        <Text look="overline" size={12} weight="bold" color={colors.v2.purple} style={styles.label}>
          {I18n.t('login.forgotPassword')}
        </Text>
      </TouchableScale>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  row: { alignSelf: 'flex-end' },
  button: { justifyContent: 'center', minHeight: 44, paddingHorizontal: 4 },
  label: { textDecorationLine: 'underline' },
});
