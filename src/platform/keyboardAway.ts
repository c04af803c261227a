import { Keyboard, Platform } from 'react-native';

/** Who puts Android's keyboard away leaves the field its focus. */
export const isKeyboardAway = () => Platform.OS === 'android' && !Keyboard.isVisible();
