import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';

import { Text } from '@/components/text/Text';
import colors from '@/components/theme/colors';
import { PASSWORD_MIN_LENGTH } from '@/features/login/credentialRules';
import { I18n } from '@/localisation/I18n';

export function PasswordHint() {
  const rules = [
    I18n.t('setNewPassword.view.passwordCharacters', { count: PASSWORD_MIN_LENGTH }),
    I18n.t('setNewPassword.view.passwordDigits'),
  ];
  return (
    <Animated.View entering={FadeIn.delay(300)} exiting={FadeOut} style={styles.hint}>
      <Text look="body" size={13} color={colors.v2.black6} style={styles.text}>
        {I18n.t('setNewPassword.view.hint')}
      </Text>
      {rules.map((rule) => (
        <View key={rule} style={styles.rule}>
          <Text look="body" size={13} color={colors.v2.black6} style={styles.text}>
            •
          </Text>
          <Text look="body" size={13} color={colors.v2.black6} style={styles.text}>
            {rule}
          </Text>
        </View>
      ))}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  hint: { marginTop: 18 },
  rule: { flexDirection: 'row', gap: 8, marginTop: 4, marginLeft: 6 },
  text: { flexShrink: 1 },
});
