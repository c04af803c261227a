import Animated from 'react-native-reanimated';

import { useAppearanceAnimation } from '@/components/animations/useAppearanceAnimation';
import { I18n } from '@/localisation/I18n';
import { ArrowPill } from '../ArrowPill';

export function ChooseProgramButton({ onPressChoose }: { onPressChoose: () => void }) {
  const { animatedStyles } = useAppearanceAnimation({ animationDelay: 800, translationDistance: 150 });
  return (
    <Animated.View style={animatedStyles}>
      <ArrowPill text={I18n.t('program.select')} onPress={onPressChoose} />
    </Animated.View>
  );
}
