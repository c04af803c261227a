import { hideAsync, preventAutoHideAsync } from 'expo-splash-screen';

/** The launch screen that the system shows before the app draws; a browser has none, and both do nothing there. */
export const launchScreen = {
  keep: () => void preventAutoHideAsync().catch(() => undefined),
  hide: () => void hideAsync().catch(() => undefined),
};
