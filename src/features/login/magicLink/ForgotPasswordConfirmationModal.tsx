import { StyleSheet, Text, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';

import { displayMessenger, IntercomChatbot } from '../../../bootstrap/supportChat/displayMessenger';
import { BaseModal } from '../../../components/modals/BaseModal';
import { TouchableScale } from '../../../components/press/TouchableScale';
import { withAlpha } from '../../../components/theme/colorMath';
import colors from '../../../components/theme/colors';
import { baseFont, titleFont } from '../../../components/theme/fonts';
import { CONTAINER_SIZES, viewportWidth } from '../../../components/theme/metrics';
import { I18n } from '../../../localisation/I18n';
import { FestiveEnvelope } from './FestiveEnvelope';

/** The sign-in link is on its way. */
export function ForgotPasswordConfirmationModal() {
  return (
    <BaseModal withCloseButton>
      <View style={styles.card}>
        <Animated.View entering={FadeIn.delay(300)} style={styles.texts}>
          <Text role="heading" style={styles.title}>
            {I18n.t('login.forgotPasswordConfirmation.confirmationTitle')}
          </Text>
          <Text style={styles.description}>{I18n.t('login.forgotPasswordConfirmation.description')}</Text>
        </Animated.View>
        <FestiveEnvelope />
        <Animated.View entering={FadeIn.delay(700)}>
          <TouchableScale onPress={() => displayMessenger(IntercomChatbot.magicEmailSentPopup)} style={styles.support}>
            <Text style={styles.supportLabel}>
              {I18n.t('login.forgotPasswordConfirmation.support')}{' '}
              <Text style={styles.emphasis}>{I18n.t('login.forgotPasswordConfirmation.supportEmphasis')}</Text>
            </Text>
          </TouchableScale>
        </Animated.View>
      </View>
    </BaseModal>
  );
}

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    width: viewportWidth - 40,
    paddingTop: 68,
    paddingHorizontal: 26,
    paddingBottom: 18,
    backgroundColor: colors.white,
  },
  texts: { maxWidth: CONTAINER_SIZES.L },
  title: {
    fontFamily: titleFont.bold,
    fontSize: 21,
    textAlign: 'center',
    textTransform: 'capitalize',
    color: colors.v2.black3,
  },
  description: {
    marginTop: 12,
    fontFamily: baseFont.regular,
    fontSize: 14,
    lineHeight: 21,
    textAlign: 'center',
    color: withAlpha(colors.v2.black3, 0.8),
  },
  support: { justifyContent: 'center', minHeight: 44 },
  supportLabel: { fontFamily: baseFont.regular, fontSize: 13, textAlign: 'center', color: colors.v2.purple },
  emphasis: { fontFamily: baseFont.bold, textDecorationLine: 'underline' },
});
