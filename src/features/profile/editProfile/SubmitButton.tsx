import { memo } from 'react';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';

import { slideIntoView } from '@/components/animations/intoView';
import { OnboardingButtonIcon } from '@/components/buttons/OnboardingButtonIcon';
import { OnboardingButtonWithGradient } from '@/components/buttons/OnboardingButtonWithGradient';
import { I18n } from '@/localisation/I18n';

interface Props {
  disabled: boolean;
  onPress: () => void;
}

export function SubmitButton({ disabled, onPress }: Props) {
  return (
    <Animated.View style={[styles.place, slideIntoView({ translation: 80, delay: 420 })]}>
      <OnboardingButtonWithGradient
        text={I18n.t('editProfile.submitButton')}
        disabled={disabled}
        onPress={onPress}
        renderRightComponent={() => <OnboardingButtonIcon icon="checkmark" />}
      />
    </Animated.View>
  );
}

export default memo(SubmitButton);

const styles = StyleSheet.create({
  place: { marginTop: 20 },
});
