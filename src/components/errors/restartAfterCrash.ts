import { keyValueStorage } from '@/platform/keyValueStorage';
import { restartApp } from '@/platform/restart';
import { appCallbacks } from '@/utils/appCallbacks';

const KEY = 'restartedAfterCrash';
/** A crash so soon after a restart happens at every start. */
const IN_A_ROW = 2 * 60_000;

export async function restartAfterCrash(): Promise<void> {
  await keyValueStorage.setItem(KEY, String(Date.now())).catch(() => undefined);
  await restartApp();
}

/** When the app falls again right after a restart, an unfinished workout may be what fells it. */
export async function shouldOfferToForgetWorkout(): Promise<boolean> {
  const restartedAt = Number(await keyValueStorage.getItem(KEY));
  return Date.now() - restartedAt < IN_A_ROW && (await appCallbacks.hasUnfinishedWorkout());
}

export async function restartWithoutWorkout(): Promise<void> {
  await appCallbacks.forgetUnfinishedWorkout();
  await restartApp();
}
