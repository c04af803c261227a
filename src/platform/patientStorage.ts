import { errorReporting } from './errorReporting';
import type { KeyValueStorage } from './keyValueStorage';

/**
 * For what must hold although the phone refuses it: while it is locked, when it is full, or for a moment. What this start
 * has read or written it knows; what the phone doesn't take is offered again after a `pause`, in milliseconds.
 */
export function patientStorage(storage: KeyValueStorage, pause = 5000): KeyValueStorage {
  /** Null where there is nothing. */
  const known = new Map<string, string | null>();
  const untaken = new Set<string>();
  let nextOffer: ReturnType<typeof setTimeout> | undefined;

  async function offer(key: string): Promise<void> {
    const value = known.get(key) ?? null;
    const isLatest = () => known.get(key) === value;
    try {
      await (value === null ? storage.removeItem(key) : storage.setItem(key, value));
      if (isLatest()) untaken.delete(key);
    } catch (error) {
      if (!isLatest()) return;
      if (!untaken.has(key)) errorReporting.captureException(error, { location: 'patient-storage' });
      untaken.add(key);
      nextOffer ??= setTimeout(offerAgain, pause);
    }
  }

  function offerAgain(): void {
    nextOffer = undefined;
    untaken.forEach((key) => void offer(key));
  }

  function keep(key: string, value: string | null): Promise<void> {
    known.set(key, value);
    return offer(key);
  }

  return {
    async getItem(key) {
      if (!known.has(key)) {
        const told = await storage.getItem(key);
        // What was written meanwhile is newer.
        if (!known.has(key)) known.set(key, told);
      }
      return known.get(key) ?? null;
    },
    setItem: keep,
    removeItem: (key) => keep(key, null),
  };
}
