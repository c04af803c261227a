import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { slideIntoView } from '@/components/animations/intoView';
import { OnboardingButton } from '@/components/buttons/OnboardingButton';
import { isXLHeight } from '@/components/theme/metrics';
import { I18n } from '@/localisation/I18n';
import { logEvent } from '@/utils/analytics';
import { LogInLink } from '../LogInLink';

const enterAfter = (delay: number) => slideIntoView({ translation: 80, spring: { damping: 18 }, delay });

export function LandingActions() {
  const navigation = useNavigation();

  const pressSignUp = () => {
    void logEvent('press_get_started');
    navigation.navigate('WelcomeMessage');
    void logEvent('onboarding_join_now');
  };

  return (
    <View style={styles.actions}>
      <Animated.View style={enterAfter(100)}>
        <OnboardingButton text={I18n.t('landing.signUp')} onPress={pressSignUp} />
      </Animated.View>
      <Animated.View style={enterAfter(200)}>
        <LogInLink />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  actions: { gap: isXLHeight ? 24 : 20 },
});
