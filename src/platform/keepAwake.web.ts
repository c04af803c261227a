import type { HoldScreenOn } from './keepAwake';

let isWanted = false;
let lock: WakeLockSentinel | undefined;

/** A browser drops the lock whenever its page is hidden: it is taken again when the page returns. */
async function takeLock(): Promise<void> {
  if (!isWanted || document.visibilityState !== 'visible' || (lock && !lock.released)) return;
  lock = await navigator.wakeLock?.request('screen');
  if (!isWanted) await lock?.release();
}

document.addEventListener('visibilitychange', () => void takeLock().catch(() => undefined));

export const holdScreenOn: HoldScreenOn = async (isOn) => {
  isWanted = isOn;
  if (isOn) await takeLock();
  else await lock?.release();
};
