import { OnboardingButton } from '@/components/buttons/OnboardingButton';
import { OnboardingButtonIcon } from '@/components/buttons/OnboardingButtonIcon';
import { I18n } from '@/localisation/I18n';

export function LoginButton({ onPress }: { onPress: () => void }) {
  return (
    <OnboardingButton
      text={I18n.t('global.signInWith', { name: I18n.t('app.loginMethods.email') })}
      onPress={onPress}
      renderRightComponent={() => <OnboardingButtonIcon icon="arrow" />}
      style={{ marginHorizontal: 0 }}
    />
  );
}
