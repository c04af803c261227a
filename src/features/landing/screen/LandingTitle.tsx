import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';

import { slideIntoView } from '@/components/animations/intoView';
import { Text } from '@/components/text/Text';
import { isXLHeight } from '@/components/theme/metrics';
import { I18n } from '@/localisation/I18n';

export function LandingTitle() {
  return (
    <Animated.View style={slideIntoView({ translation: 80, spring: { damping: 18 } })}>
      <Text look="hero" size={isXLHeight ? 32 : 26} align="center" role="heading" style={styles.title}>
        {I18n.t('landing.welcomeMessage')}
      </Text>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  title: { lineHeight: isXLHeight ? 39 : 32, letterSpacing: -0.4, textTransform: 'capitalize' },
});
