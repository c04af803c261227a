import { useLocalWorkoutContext } from '../localWorkoutContext';
import { CustomKeyboardButton } from './CustomKeyboardButton';
import { HideKeyboardButton } from './HideKeyboardButton';

/** Over the advanced list: what they do is told by the set row that has the focus. */
export function WorkoutKeyboardButtons() {
  const {
    isCompleteButtonDisplayed = false,
    isNextButtonDisplayed = false,
    isHideKeyboardButtonDisplayed = false,
    completeButtonAction,
    nextButtonAction,
  } = useLocalWorkoutContext();
  return (
    <>
      <CustomKeyboardButton onPress={completeButtonAction} visible={isCompleteButtonDisplayed} />
      <CustomKeyboardButton icon="arrow-right" onPress={nextButtonAction} visible={isNextButtonDisplayed} />
      <HideKeyboardButton visible={isHideKeyboardButtonDisplayed} />
    </>
  );
}
