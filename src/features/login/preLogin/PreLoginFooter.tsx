import { StyleSheet, View } from 'react-native';

import { displayMessenger, IntercomChatbot } from '@/bootstrap/supportChat/displayMessenger';
import { TouchableScale } from '@/components/press/TouchableScale';
import { Text } from '@/components/text/Text';
import colors from '@/components/theme/colors';
import { isXLHeight } from '@/components/theme/metrics';
import { I18n } from '@/localisation/I18n';

export function PreLoginFooter() {
  const contactSupport = () => displayMessenger(IntercomChatbot.login);
  return (
    <View style={styles.row}>
      <PreLoginFooterButton
        text1={I18n.t('preLogin.troubleLoginButton.text1')}
        text2={I18n.t('preLogin.troubleLoginButton.text2')}
        onPress={contactSupport}
      />
    </View>
  );
}

interface ButtonProps {
  text1: string;
  text2: string;
  onPress: () => void;
}

function PreLoginFooterButton({ text1, text2, onPress }: ButtonProps) {
  return (
    <TouchableScale onPress={onPress} containerStyle={styles.button} style={styles.lines}>
      <Text look="body" size={isXLHeight ? 14 : 12} align="center">
        {text1}
      </Text>
      <Text look="body" size={isXLHeight ? 14 : 12} weight="bold" color={colors.v2.purple} align="center" style={styles.action}>
        {text2}
      </Text>
    </TouchableScale>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginTop: isXLHeight ? 28 : 16 },
  button: { flex: 1 },
  lines: { alignItems: 'center', justifyContent: 'center', minHeight: 48 },
  action: { textDecorationLine: 'underline' },
});
