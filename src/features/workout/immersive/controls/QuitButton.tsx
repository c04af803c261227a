import { I18n } from '../../../../localisation/I18n';
import { useImmersiveWorkout } from '../context/immersiveWorkoutContext';
import { CircleButton } from './CircleButton';

/** Opens and closes the quit menu. */
export function QuitButton() {
  const { setIsQuitMenuOpen } = useImmersiveWorkout();
  return (
    <CircleButton
      icon="exit"
      accessibilityLabel={I18n.t('workout.quit')}
      onPress={() => setIsQuitMenuOpen((isOpen) => !isOpen)}
    />
  );
}
