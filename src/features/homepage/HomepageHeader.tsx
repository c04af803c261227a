import { useFocusEffect } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { displayMessenger, IntercomChatbot } from '../../bootstrap/supportChat/displayMessenger';
import { useAppearanceAnimation } from '../../components/animations/useAppearanceAnimation';
import { IconButton } from '../../components/buttons/IconButton';
import { columnStyles } from '../../components/screen/screenRoom';
import { Text } from '../../components/text/Text';
import colors from '../../components/theme/colors';
import { homepageHeaderStyles } from '../../components/theme/styles/homepageHeaderStyles';
import { I18n } from '../../localisation/I18n';
import { supportChat } from '../../platform/supportChat';
import { useProfileStore } from '../../store/modules/userProfile';
import { logEvent } from '../../utils/analytics';
import { isIOS } from '../../utils/os';
import { getRemoteConfigValue, refreshConfig } from '../../utils/remoteConfig';

/** Greets her, and leads to the support team. */
export function HomepageHeader() {
  const firstName = useProfileStore((state) => state.firstName) ?? '';
  const isSupportShown = useIsSupportShown();
  const [unreadCount, setUnreadCount] = useUnreadCount();
  const { animatedStyles } = useAppearanceAnimation({ animationDelay: 30 });

  const contactSupport = () => {
    void logEvent('homepage_contact_support', { os: isIOS ? 'ios' : 'android' });
    void displayMessenger(IntercomChatbot.homepage);
    setUnreadCount(0);
  };

  return (
    <Animated.View style={[columnStyles.XL, homepageHeaderStyles.container, animatedStyles]}>
      <Text testID="greeting" look="heading" size={24} numberOfLines={1} accessibilityRole="header" style={styles.greeting}>
        {I18n.t('homepage.greetings', { firstName })}
      </Text>
      {isSupportShown ? (
        <View>
          <IconButton icon="support" size={27} accessibilityLabel={I18n.t('settings.contact')} onPress={contactSupport} />
          {unreadCount > 0 ? (
            <View pointerEvents="none" style={[homepageHeaderStyles.unreadBadge, styles.badge]}>
              <Text look="badge" color={colors.white}>
                {unreadCount}
              </Text>
            </View>
          ) : null}
        </View>
      ) : null}
    </Animated.View>
  );
}

/** The support team can close this door when too many write at once. */
function useIsSupportShown() {
  const [isShown, setIsShown] = useState(true);
  useEffect(() => {
    void refreshConfig().then(() => {
      if (getRemoteConfigValue('limit_intercom_usage').asBoolean()) setIsShown(false);
    });
  }, []);
  return isShown;
}

/** Answers of the support team that she hasn't seen, as long as the home screen is in front. */
function useUnreadCount() {
  const [unreadCount, setUnreadCount] = useState(0);
  useFocusEffect(() => {
    const stopListening = supportChat.onConversation(() => setUnreadCount(supportChat.getConversation().unread));
    supportChat.refresh().catch(() => undefined);
    return stopListening;
  });
  return [unreadCount, setUnreadCount] as const;
}

const styles = StyleSheet.create({
  greeting: { flex: 1 },
  // The button is larger than its icon.
  badge: { top: 0, left: 23 },
});
