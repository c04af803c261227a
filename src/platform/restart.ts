import { reloadAsync } from 'expo-updates';
import { DevSettings } from 'react-native';

import { keyValueStorage } from './keyValueStorage';

/** Starts the app's scripts anew. */
export type RestartApp = () => Promise<void>;

const MARK = 'restarted';

export const restartApp: RestartApp = async () => {
  await keyValueStorage.setItem(MARK, 'true').catch(() => undefined);
  if (__DEV__) DevSettings.reload();
  else await reloadAsync();
};

/** Whether the scripts were started anew; true once a restart. */
export async function takeRestartMark(): Promise<boolean> {
  const mark = await keyValueStorage.getItem(MARK).catch(() => null);
  if (mark) await keyValueStorage.removeItem(MARK).catch(() => undefined);
  return mark !== null;
}
