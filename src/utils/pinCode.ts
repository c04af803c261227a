import { keyValueStorage } from '@/platform/keyValueStorage';
import { secureStorage } from '@/platform/secureStorage';

/** Where the PIN pad finds the PIN and keeps its own state. */
export const PIN_PAD_KEYS = {
  /** In secure storage. */
  pinCode: 'veza.pin',
  /** In key-value storage: wrong entries in a row, and the time at which the lock-out began. */
  failedAttempts: 'veza.pin.failedAttempts',
  lockedAt: 'veza.pin.lockedAt',
} as const;

/** Null when the phone has none. */
export const readPinCodeInKeychain = (): Promise<string | null> => secureStorage.getItem(PIN_PAD_KEYS.pinCode);

export async function setPinCodeInKeychain(pinCode: string): Promise<void> {
  await secureStorage.setItem(PIN_PAD_KEYS.pinCode, pinCode);
}

/** Forgets the PIN, then the pad's wrong entries and lock-out. */
export async function resetPinCodeInKeychain(): Promise<void> {
  await secureStorage.removeItem(PIN_PAD_KEYS.pinCode);
  await keyValueStorage.removeItem(PIN_PAD_KEYS.failedAttempts);
  await keyValueStorage.removeItem(PIN_PAD_KEYS.lockedAt);
}
