import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { scaleIntoView, slideIntoView } from '@/components/animations/intoView';
import { headerOffsetHeight } from '@/components/header/headerLayout';
import { FadeInImage } from '@/components/images/FadeInImage';
import { FlowersBackground } from '@/components/onboarding/FlowersBackground';
import { OnboardingBackButton } from '@/components/onboarding/OnboardingBackButton';
import { Text } from '@/components/text/Text';
import colors from '@/components/theme/colors';
import { isXLHeight, isXXLHeight } from '@/components/theme/metrics';
import { I18n } from '@/localisation/I18n';
import { logEvent } from '@/utils/analytics';
import { Divider } from '../Divider';
import { AdditionalLoginButtons } from './AdditionalLoginButtons';
import { LoginButton } from './LoginButton';
import { PreLoginFooter } from './PreLoginFooter';

/** Where a guest chooses how to sign in. */
export function PreLogin() {
  const navigation = useNavigation();
  const { bottom } = useSafeAreaInsets();

  const pressEmail = () => {
    navigation.navigate('Login');
    void logEvent('introduction_login');
  };

  return (
    <View style={styles.page}>
      <FlowersBackground />
      <View style={styles.column}>
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
          <Animated.View style={[styles.pictureArea, scaleIntoView({ delay: 60 })]}>
            <FadeInImage
              source={require('@/static/login/welcome-back.webp') as number}
              resizeMode="contain"
              style={styles.picture}
            />
          </Animated.View>
          <Animated.View style={slideIntoView({ delay: 100 })}>
            <Text look="hero" size={isXLHeight ? 30 : 25} align="center" role="heading" style={styles.title}>
              {I18n.t('preRegister.title')}
            </Text>
          </Animated.View>
          <Animated.View style={slideIntoView({ delay: 170 })}>
            <LoginButton onPress={pressEmail} />
          </Animated.View>
          <Animated.View style={slideIntoView({ delay: 200 })}>
            <Divider>{I18n.t('global.or')}</Divider>
          </Animated.View>
          <AdditionalLoginButtons />
          <Animated.View style={[{ marginBottom: bottom }, slideIntoView({ delay: 400 })]}>
            <PreLoginFooter />
          </Animated.View>
        </ScrollView>
      </View>
      <View pointerEvents="box-none" style={styles.backButton}>
        <OnboardingBackButton currentStep={0} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', backgroundColor: colors.white },
  column: { flex: 1, alignSelf: 'center', width: '100%', maxWidth: 460, maxHeight: isXXLHeight ? 855 : undefined },
  content: { flexGrow: 1, justifyContent: 'center', paddingTop: 70, paddingHorizontal: 30, paddingBottom: 16 },
  pictureArea: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  picture: { width: isXLHeight ? 200 : 150, aspectRatio: 1 },
  title: { marginTop: 16, marginBottom: 28 },
  // Large enough to contain the whole arrow.
  backButton: { position: 'absolute', top: 12, left: 0, width: 64, height: headerOffsetHeight + 44 },
});
