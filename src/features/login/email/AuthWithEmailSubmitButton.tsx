import { memo } from 'react';
import Animated from 'react-native-reanimated';

import { customSlideInDown } from '@/components/animations/customSlideInDown';
import { OnboardingButtonIcon } from '@/components/buttons/OnboardingButtonIcon';
import { OnboardingButtonWithGradient } from '@/components/buttons/OnboardingButtonWithGradient';

interface Props {
  text: string;
  onSubmit: () => void;
  disabled?: boolean;
}

export const AuthWithEmailSubmitButton = memo(function AuthWithEmailSubmitButton({ text, onSubmit, disabled = false }: Props) {
  return (
    <Animated.View entering={customSlideInDown().delay(450)}>
      <OnboardingButtonWithGradient
        text={text}
        onPress={onSubmit}
        disabled={disabled}
        renderRightComponent={() => <OnboardingButtonIcon icon="arrow" />}
        style={{ marginHorizontal: 0 }}
      />
    </Animated.View>
  );
});
