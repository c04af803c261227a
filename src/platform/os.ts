import { Platform } from 'react-native';

/** In a browser the app counts as the Android app; this is the one place that decides it. */
export const isIOS = Platform.OS === 'ios';
export const isAndroid = !isIOS;
