import { StyleSheet, Text } from 'react-native';
import Animated from 'react-native-reanimated';

import { slideIntoView } from '../../../components/animations/intoView';
import colors from '../../../components/theme/colors';
import { titleFont } from '../../../components/theme/fonts';
import { isXLHeight } from '../../../components/theme/metrics';
import { I18n } from '../../../localisation/I18n';

export function LandingTitle() {
  return (
    <Animated.View style={slideIntoView({ translation: 80, spring: { damping: 18 } })}>
      <Text role="heading" style={styles.title}>
        {I18n.t('landing.welcomeMessage')}
      </Text>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  title: {
    fontFamily: titleFont.bold,
    fontSize: isXLHeight ? 32 : 26,
    lineHeight: isXLHeight ? 39 : 32,
    letterSpacing: -0.4,
    textAlign: 'center',
    textTransform: 'capitalize',
    color: colors.v2.black3,
  },
});
