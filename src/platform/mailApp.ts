import * as IntentLauncher from 'expo-intent-launcher';
import { Linking, Platform } from 'react-native';

/** Opens the phone's mail app at its inbox; fails when there is none. */
export type OpenMailApp = () => Promise<void>;

export const openMailApp: OpenMailApp = async () => {
  if (Platform.OS === 'ios') await Linking.openURL('message://');
  else await IntentLauncher.startActivityAsync('android.intent.action.MAIN', { category: 'android.intent.category.APP_EMAIL' });
};
