import { reloadAsync } from 'expo-updates';
import { DevSettings } from 'react-native';

/** Starts the app's scripts anew. */
export type RestartApp = () => Promise<void>;

export const restartApp: RestartApp = async () => {
  if (__DEV__) DevSettings.reload();
  else await reloadAsync();
};
