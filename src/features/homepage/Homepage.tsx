import { useFocusEffect } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';

import { useAppearanceAnimation } from '../../components/animations/useAppearanceAnimation';
import { useModal } from '../../components/modals/useModal';
import { Screen } from '../../components/screen/Screen';
import { columnStyles } from '../../components/screen/screenRoom';
import { useProfileStore } from '../../store/modules/userProfile';
import { CurrentProgram } from '../programs/CurrentProgram';
import { SetNewPasswordModal } from '../setNewPassword/SetNewPasswordModal';
import { HomepageBackground } from './HomepageBackground';
import { HomepageHeader } from './HomepageHeader';
import { WeekSlider } from './weekSlider/WeekSlider';

/** Where a member lands: her week with the next workout to start, and her programme. */
export function Homepage() {
  const { openModal } = useModal();
  const { animatedStyles } = useAppearanceAnimation({ animationDelay: 450 });
  // A member who came by a sign-in link is invited to choose a password.
  useFocusEffect(() => {
    if (!useProfileStore.getState().openNewPasswordPopup) return;
    openModal({ ModalComponent: SetNewPasswordModal, position: 'bottom', blurOverlay: true });
  });
  return (
    <Screen top={0} width="full" backdrop={<HomepageBackground />}>
      <HomepageHeader />
      <WeekSlider />
      <Animated.View style={[columnStyles.XL, styles.program, animatedStyles]}>
        <CurrentProgram context="homepage" />
      </Animated.View>
    </Screen>
  );
}

const styles = StyleSheet.create({ program: { paddingHorizontal: 20 } });
