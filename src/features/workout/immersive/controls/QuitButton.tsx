import type { StyleProp, ViewStyle } from 'react-native';

import { I18n } from '@/localisation/I18n';
import { useImmersiveWorkout } from '../context/immersiveWorkoutContext';
import { CircleButton } from './CircleButton';

/** Opens and closes the quit menu. */
export function QuitButton({ circleStyle }: { circleStyle?: StyleProp<ViewStyle> }) {
  const { setIsQuitMenuOpen } = useImmersiveWorkout();
  return (
    <CircleButton
      icon="exit"
      circleStyle={circleStyle}
      accessibilityLabel={I18n.t('workout.quit')}
      onPress={() => setIsQuitMenuOpen((isOpen) => !isOpen)}
    />
  );
}
