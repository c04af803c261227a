import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';

import { usePageFocus } from '@/components/header/usePageFocus';
import { FlowersBackgroundLayout } from '@/components/onboarding/FlowersBackgroundLayout';
import { OnboardingBackButton } from '@/components/onboarding/OnboardingBackButton';
import { closeRoute } from '@/navigation/navigationRef';
import type { RootStackParamList } from '@/navigation/routeParams';
import { EditProfileComponent } from './EditProfileComponent';

/** Without a back button it stands alone: a new member tells her name before she sees the tabs. */
export function EditProfile() {
  const navigation = useNavigation();
  const { key, params } = useRoute<RouteProp<RootStackParamList, 'EditProfile'>>();
  const showBackButton = params?.showBackButton ?? false;
  usePageFocus();

  return (
    <FlowersBackgroundLayout
      scrollEnabled
      backButton={showBackButton ? <OnboardingBackButton goToPrevStep={navigation.goBack} /> : undefined}
    >
      <EditProfileComponent onSubmitSuccess={() => showBackButton && closeRoute(key)} />
    </FlowersBackgroundLayout>
  );
}
