import { useNavigation, useNavigationState, useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { IconButton } from '../components/buttons/IconButton';
import { OnboardingButton } from '../components/buttons/OnboardingButton';
import { Gradient } from '../components/decoration/Gradient';
import { Text } from '../components/text/Text';
import colors from '../components/theme/colors';
import { headerHeight, statusBarOffset } from '../components/theme/metrics';
import { I18n } from '../localisation/I18n';
import { useAuthStore } from '../store/modules/auth';

/** A road that leads on through a pending screen: a guest reaches registration. */
function useNextStep(name: string): (() => void) | undefined {
  const navigation = useNavigation();
  const connected = useAuthStore((state) => state.connected);
  if (name === 'WelcomeMessage' && !connected) return () => navigation.navigate('PreRegister');
  return undefined;
}

/** Stands for a screen that isn't built yet, so that links, gates and protected routes can be walked. */
export function PendingScreen() {
  const { name } = useRoute();
  const navigation = useNavigation();
  // A tab has nothing behind it.
  const hasScreenBehind = useNavigationState(({ type, index }) => type === 'stack' && index > 0);
  const goOn = useNextStep(name);
  return (
    <Gradient colors={[colors.v2.purpleLight2, colors.v2.pinkBackground, colors.white]} style={styles.page}>
      {hasScreenBehind && (
        <IconButton
          icon="chevron-left"
          accessibilityLabel={I18n.t('global.previous')}
          size={22}
          onPress={navigation.goBack}
          containerStyle={styles.back}
          style={styles.backBody}
        />
      )}
      <View style={styles.mark} />
      <Text look="heading" accessibilityRole="header">
        {name}
      </Text>
      {goOn && <OnboardingButton text={I18n.t('global.continue')} onPress={goOn} style={styles.next} />}
    </Gradient>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingTop: headerHeight,
    paddingBottom: headerHeight,
  },
  back: { position: 'absolute', top: statusBarOffset, left: 16 },
  backBody: {
    borderRadius: 22,
    backgroundColor: colors.white,
  },
  mark: { width: 44, height: 6, borderRadius: 3, marginBottom: 20, backgroundColor: colors.v2.purple2 },
  next: { alignSelf: 'stretch', marginTop: 40 },
});
