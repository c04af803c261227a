import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { useAppearanceAnimation } from '../../components/animations/useAppearanceAnimation';
import { columnStyles } from '../../components/screen/screenRoom';
import { useProfileStore } from '../../store/modules/userProfile';
import { CoachingClientDashboardBanner } from '../coachingClient/CoachingClientDashboardBanner';
import { WelcomePageBanner } from '../coachingClient/WelcomePageBanner';
import { CurrentProgram } from '../programs/CurrentProgram';
import { AvailableUpdate } from './banners/AvailableUpdate';
import { ScheduledMaintenance } from './banners/ScheduledMaintenance';
import { ChooseProgram } from './ChooseProgram';
import { FirstSteps } from './firstSteps/FirstSteps';
import { useHomepage } from './useHomepage';
import { WeekSlider } from './weekSlider/WeekSlider';

interface Props {
  /** For the tours, which scroll these sections into view. */
  firstStepsRef: Ref<View>;
  weekSliderRef: Ref<View>;
}

/** What is new, what to begin with, her week and her programme. */
export function ForYouTab({ firstStepsRef, weekSliderRef }: Props) {
  const { withFirstSteps } = useHomepage();
  const { animatedStyles } = useAppearanceAnimation({ animationDelay: 450 });
  // Known only once the profile has been fetched.
  const hasNoProgram = useProfileStore((state) => Boolean(state.lastFetchedDate) && !state.activeProgramId);

  return (
    <>
      <ScheduledMaintenance />
      <AvailableUpdate />
      <WelcomePageBanner />
      <CoachingClientDashboardBanner />
      {withFirstSteps ? (
        <View ref={firstStepsRef}>
          <FirstSteps />
        </View>
      ) : null}
      {hasNoProgram ? (
        <ChooseProgram />
      ) : (
        <>
          <View ref={weekSliderRef}>
            <WeekSlider />
          </View>
          <Animated.View style={[columnStyles.XL, styles.program, animatedStyles]}>
            <CurrentProgram context="homepage" />
          </Animated.View>
        </>
      )}
    </>
  );
}

const styles = StyleSheet.create({ program: { paddingHorizontal: 20 } });
