import { reloadAsync } from 'expo-updates';
import { DevSettings } from 'react-native';

import { keyValueStorage } from './keyValueStorage';
import { releaseScreen } from './keepAwake';
import { screenOrientation } from './orientation';

/** Starts the app's scripts anew. */
export type RestartApp = () => Promise<void>;

const MARK = 'restartedAt';
/** Long enough for the scripts to start; an older mark is left over from a restart that never came about. */
const START_TAKES = 60_000;

/** A screen that can't turn isn't waited for. */
const TURNING_TAKES = 1000;

/** The scripts measure the phone as they start (deviceFacts.ts): on its side, headers would stand under the clock. */
async function standUpright(): Promise<void> {
  if ((await screenOrientation.current()) === 'portrait') return;
  await new Promise<void>((resolve) => {
    screenOrientation.onChange((orientation) => orientation === 'portrait' && resolve());
    setTimeout(resolve, TURNING_TAKES);
    screenOrientation.lock('portrait').catch(() => resolve());
  });
}

export const restartApp: RestartApp = async () => {
  await Promise.allSettled([releaseScreen(), standUpright()]);
  await keyValueStorage.setItem(MARK, String(Date.now())).catch(() => undefined);
  if (__DEV__) DevSettings.reload();
  else await reloadAsync();
};

/** Whether the scripts have just been started anew; true once a restart. */
export async function takeRestartMark(): Promise<boolean> {
  const restartedAt = await keyValueStorage.getItem(MARK).catch(() => null);
  if (restartedAt) await keyValueStorage.removeItem(MARK).catch(() => undefined);
  return Date.now() - Number(restartedAt) < START_TAKES;
}
