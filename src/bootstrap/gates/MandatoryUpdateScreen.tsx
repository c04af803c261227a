import { ScrollView, StyleSheet, View } from 'react-native';

import { VezaBadge } from '@/components/brand/VezaBadge';
import { Button } from '@/components/buttons/Button';
import { Gradient } from '@/components/decoration/Gradient';
import { Icon } from '@/components/icons/Icon';
import { TouchableScale } from '@/components/press/TouchableScale';
import { Text } from '@/components/text/Text';
import colors from '@/components/theme/colors';
import { CONTAINER_SIZES, headerHeight, isTablet } from '@/components/theme/metrics';
import { I18n } from '@/localisation/I18n';
import { links } from '@/platform/links';
import { useProfileStore } from '@/store/modules/userProfile';
import { logEvent } from '@/utils/analytics';
import { STORE_URL } from '@/utils/externalLinks';
import { isAndroid } from '@/utils/os';
import { displayMessenger, IntercomChatbot } from '../supportChat/displayMessenger';

function onPressUpdate() {
  void logEvent('update_app', { os: isAndroid ? 'android' : 'ios' });
  links.open(STORE_URL).catch(() => undefined);
}

function onPressSupport() {
  void logEvent('mandatory_update_support');
  displayMessenger(IntercomChatbot.mandatoryUpdateBanner);
}

export function MandatoryUpdateScreen() {
  const firstName = useProfileStore((state) => state.firstName);
  const { t } = I18n;
  return (
    <View style={styles.page}>
      <Gradient colors={[colors.v2.purple2, colors.v2.pink]} style={styles.decoration} />
      <ScrollView contentContainerStyle={styles.content}>
        <Text look="subtitle" size={18} color={colors.violetDark}>
          {firstName ? t('mandatoryUpdate.greetings', { firstName }) : t('mandatoryUpdate.greetingsLoggedout')}
        </Text>
        <Text look="hero" size={28} accessibilityRole="header" style={styles.title}>
          {t('mandatoryUpdate.title')}
        </Text>
        <View style={styles.card}>
          <VezaBadge />
          <Text look="lead" color={colors.v2.black4} style={styles.message}>
            {t('mandatoryUpdate.message')}
          </Text>
          <Text look="lead" weight="bold" style={styles.signature}>
            {t('mandatoryUpdate.signature')}
          </Text>
        </View>
        <Button
          containerStyle={styles.button}
          icon={<Icon name="arrow-right" size={20} color={colors.white} />}
          onPress={onPressUpdate}
        >
          {t('mandatoryUpdate.buttonText')}
        </Button>
        <View style={styles.help}>
          <Text look="body" color={colors.v2.black4}>
            {t('mandatoryUpdate.helpMessage')}
          </Text>
          <TouchableScale accessibilityRole="link" onPress={onPressSupport} style={styles.link}>
            <Text look="body" weight="semibold" color={colors.violetDark} style={styles.linkText}>
              {t('mandatoryUpdate.supportLink')}
            </Text>
          </TouchableScale>
        </View>
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: colors.white },
  // A `Gradient` without children covers its parent: it is absolutely positioned, with all four edges at 0. These values turn it
  // into a circle that hangs out of the upper right corner.
  decoration: { top: -130, right: -110, left: 'auto', width: 300, height: 300, borderRadius: 150, opacity: 0.55 },
  content: {
    flexGrow: 1,
    justifyContent: 'center',
    width: '100%',
    maxWidth: isTablet ? CONTAINER_SIZES.L : undefined,
    alignSelf: 'center',
    paddingHorizontal: 24,
    paddingVertical: headerHeight,
  },
  title: { marginTop: 6 },
  card: { marginTop: 28, padding: 24, borderRadius: 32, backgroundColor: colors.v2.purpleLight2 },
  message: { marginTop: 22 },
  signature: { marginTop: 12 },
  button: { marginTop: 24 },
  help: { alignItems: 'center', marginTop: 36 },
  link: { minHeight: 44, justifyContent: 'center' },
  linkText: { textDecorationLine: 'underline' },
});
