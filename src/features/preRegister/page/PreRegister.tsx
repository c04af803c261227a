import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { headerOffsetHeight } from '../../../components/header/headerLayout';
import { usePageFocus } from '../../../components/header/usePageFocus';
import { OnboardingBackButton } from '../../../components/onboarding/OnboardingBackButton';
import colors from '../../../components/theme/colors';
import { PreRegisterVariant } from './PreRegisterVariant';

/** Asks a guest who has answered the questionnaire to create her account. */
export function PreRegister() {
  const navigation = useNavigation();
  usePageFocus();
  return (
    <View style={styles.page}>
      <PreRegisterVariant />
      <View pointerEvents="box-none" style={styles.backButton}>
        <OnboardingBackButton goToPrevStep={navigation.goBack} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  // As large as the arrow needs: a view outside its parent takes no touches on Android.
  backButton: { position: 'absolute', top: 0, left: 0, width: 64, height: headerOffsetHeight + 44 },
});
