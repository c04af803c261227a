import type { AppleCredential } from '@/platform/appleSignIn';
import { secureStorage } from '@/platform/secureStorage';

const KEY = 'APPLE_SIGN_IN_CREDENTIALS';

/** It holds an identity token: never in the plain storage. */
export async function readAppleCredential(): Promise<AppleCredential | null> {
  const saved = await secureStorage.getItem(KEY);
  return saved ? (JSON.parse(saved) as AppleCredential) : null;
}

export const saveAppleCredential = (credential: AppleCredential | null) =>
  credential ? secureStorage.setItem(KEY, JSON.stringify(credential)) : secureStorage.removeItem(KEY);
