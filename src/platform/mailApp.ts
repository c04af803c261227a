import { Linking, Platform } from 'react-native';

import { openAndroidPage } from './androidPage';

/** Opens the phone's mail app at its inbox; fails when there is none. */
export type OpenMailApp = () => Promise<void>;

export const openMailApp: OpenMailApp = async () => {
  if (Platform.OS === 'ios') await Linking.openURL('message://');
  else await openAndroidPage('android.intent.action.MAIN', { category: 'android.intent.category.APP_EMAIL' });
};
