import { now } from '@/utils/clock';
import { PIN_PAD_KEYS, padStorage } from '@/utils/pinCode';

const MAX_ATTEMPTS = 3;
const LOCK_OUT_MS = 5 * 60_000;

async function readNumber(key: string): Promise<number> {
  // A phone that doesn't tell begins to count anew.
  return Number(await padStorage.getItem(key).catch(() => null)) || 0;
}

export async function forgetWrongEntries(): Promise<void> {
  await padStorage.removeItem(PIN_PAD_KEYS.failedAttempts);
  await padStorage.removeItem(PIN_PAD_KEYS.lockedAt);
}

/** When the lock-out ends, in milliseconds; null while there is none. It outlasts the screen and the app. */
export async function readLockOutEnd(): Promise<number | null> {
  const lockedAt = await readNumber(PIN_PAD_KEYS.lockedAt);
  if (!lockedAt) return null;
  // A clock that was set back doesn't lengthen it.
  const end = Math.min(lockedAt, now()) + LOCK_OUT_MS;
  if (end > now()) return end;
  await forgetWrongEntries();
  return null;
}

/** Answers the end of the lock-out when this was one wrong entry too many. */
export async function noteWrongEntry(): Promise<number | null> {
  const failedAttempts = (await readNumber(PIN_PAD_KEYS.failedAttempts)) + 1;
  await padStorage.setItem(PIN_PAD_KEYS.failedAttempts, String(failedAttempts));
  if (failedAttempts < MAX_ATTEMPTS) return null;
  await padStorage.setItem(PIN_PAD_KEYS.lockedAt, String(now()));
  return readLockOutEnd();
}
