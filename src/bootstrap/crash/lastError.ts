import { keyValueStorage } from '@/platform/keyValueStorage';
import { wrapUncaughtErrorHandler } from '@/platform/uncaughtErrors';
import { captureException } from '@/utils/analytics';

const STORAGE_KEY = 'lastError';

export interface SavedError {
  name?: string;
  message?: string;
  stack?: string;
}

async function saveLastError(thrown: unknown): Promise<void> {
  const error = thrown instanceof Object ? thrown : new Error(String(thrown));
  // An error's own properties are hidden from JSON unless they are named.
  const text = JSON.stringify(error, ['name', ...Object.getOwnPropertyNames(error)]);
  await keyValueStorage.setItem(STORAGE_KEY, text).catch(() => undefined);
}

/** The error that ends the app is on the device before the app goes down; the next start shows it. */
export function setJSExceptionHandler(): void {
  wrapUncaughtErrorHandler((previous) => async (error, isFatal) => {
    captureException(error, 'uncaught-error');
    await saveLastError(error);
    return previous(error, isFatal);
  });
}

export async function readLastError(): Promise<SavedError | null> {
  const text = await keyValueStorage.getItem(STORAGE_KEY);
  if (!text) return null;
  try {
    const error: unknown = JSON.parse(text);
    if (error instanceof Object) return error;
  } catch {
    // Not ours, or half written.
  }
  await forgetLastError();
  return null;
}

export const forgetLastError = () => keyValueStorage.removeItem(STORAGE_KEY);
