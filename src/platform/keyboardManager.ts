import { Platform } from 'react-native';
import KeyboardManager from 'react-native-keyboard-manager';

/** Keeps the field in which she writes above the keyboard. Android does so by itself. */
export function startKeyboardManager(): void {
  if (Platform.OS !== 'ios') return;
  KeyboardManager.setEnable(true);
  KeyboardManager.setKeyboardDistanceFromTextField(30);
  KeyboardManager.setEnableAutoToolbar(false);
  KeyboardManager.setToolbarPreviousNextButtonEnable(true);
}
