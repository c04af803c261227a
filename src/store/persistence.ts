import type { PersistOptions, PersistStorage, StorageValue } from 'zustand/middleware';

import { keyValueStorage } from '../platform/keyValueStorage';
import { captureException } from '../utils/analytics';

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Reads and writes `{state, version}` as JSON. What can't be read counts as absent: the app must always start. */
export async function readSavedStore<State>(name: string): Promise<StorageValue<State> | null> {
  try {
    const text = await keyValueStorage.getItem(name);
    const saved: unknown = text === null ? null : JSON.parse(text);
    return isRecord(saved) && isRecord(saved.state) ? (saved as unknown as StorageValue<State>) : null;
  } catch (error) {
    captureException(error, 'read-saved-store');
    return null;
  }
}

async function writeSavedStore(name: string, value: unknown): Promise<void> {
  try {
    await keyValueStorage.setItem(name, JSON.stringify(value));
  } catch (error) {
    captureException(error, 'write-saved-store');
  }
}

type Migrate<State> = (saved: Partial<State>, version: number) => Partial<State> | Promise<Partial<State>>;

interface SavedAs<State> {
  name: string;
  version: number;
  /** Brings the state of an older version up to date; without it the state is taken as it is. */
  migrate?: Migrate<State>;
  /** Fields that never reach the storage in the clear. */
  partialize?: (state: State) => Partial<State>;
  /** Reads the saved state in another way, to add what is kept elsewhere. */
  read?: (name: string) => Promise<StorageValue<Partial<State>> | null>;
  onLoaded?: (state: State) => void;
}

/** How a store is saved: every option of zustand's `persist` middleware that our stores share stands here. */
export function savedAs<State>({ name, version, migrate, partialize, read, onLoaded }: SavedAs<State>) {
  const storage: PersistStorage<Partial<State>> = {
    async getItem(key) {
      try {
        return await (read ?? readSavedStore<Partial<State>>)(key);
      } catch (error) {
        captureException(error, 'read-saved-store');
        return readSavedStore(key);
      }
    },
    setItem: writeSavedStore,
    removeItem: (key) => keyValueStorage.removeItem(key),
  };
  return {
    name,
    version,
    storage,
    partialize: partialize ?? ((state: State): Partial<State> => state),
    async migrate(saved: unknown, savedVersion: number) {
      const state = saved as Partial<State>;
      try {
        return migrate ? await migrate(state, savedVersion) : state;
      } catch (error) {
        captureException(error, 'migrate-saved-store');
        return state;
      }
    },
    onRehydrateStorage: () => (state) => {
      if (state) onLoaded?.(state);
    },
  } satisfies PersistOptions<State, Partial<State>>;
}

/** What start-up asks of a persisted store. */
export interface LoadingStore {
  persist: {
    hasHydrated(): boolean;
    onHydrate(listener: () => void): () => void;
    onFinishHydration(listener: () => void): () => void;
  };
}

export async function whenLoaded({ persist }: LoadingStore): Promise<void> {
  if (persist.hasHydrated()) return;
  await new Promise<void>((resolve) => {
    const stop = persist.onFinishHydration(() => {
      stop();
      resolve();
    });
  });
}
