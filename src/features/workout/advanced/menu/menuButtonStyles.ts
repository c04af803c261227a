import { StyleSheet } from 'react-native';

import { INFO_CONTAINER_MIN_HEIGHT, TITLE_CONTAINER_PADDING_TOP } from '../exercise/workoutExerciseStyles';

/** All around it: the mark alone is small for a thumb. */
export const MENU_BUTTON_ROOM = 12;

/** As high as the head of an exercise's card. */
export const menuButtonStyles = StyleSheet.create({
  box: {
    width: 24,
    height: INFO_CONTAINER_MIN_HEIGHT - TITLE_CONTAINER_PADDING_TOP,
    justifyContent: 'center',
    borderRadius: 24,
  },
});
