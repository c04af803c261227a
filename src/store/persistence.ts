import type { PersistOptions, PersistStorage, StorageValue } from 'zustand/middleware';

import { keyValueStorage } from '@/platform/keyValueStorage';
import { type Fields, readFields } from '@/platform/schema';
import { secureStorage } from '@/platform/secureStorage';
import { captureException } from '@/utils/analytics';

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

/** What a store saves: everything but its actions. */
export type Saved<State> = {
  [Name in keyof State as State[Name] extends (...input: never[]) => unknown ? never : Name]: State[Name];
};

type Migrate<State> = (saved: Partial<State>, version: number) => Partial<State> | Promise<Partial<State>>;

interface SavedAs<State> {
  name: string;
  version: number;
  /** What each field must look like when it comes back. One that doesn't keeps its default. */
  fields: Fields<Saved<State>>;
  /** A field that lies in secure storage. */
  secretField?: keyof Saved<State> & string;
  /** Brings the state of an older version up to date; without it the state is taken as it is. */
  migrate?: Migrate<State>;
  /** Fields that never reach the storage in the clear. */
  partialize?: (state: State) => Partial<State>;
  /** Reads the saved state in another way, to add what is kept elsewhere. */
  read?: (name: string) => Promise<StorageValue<Partial<State>> | null>;
  onLoaded?: (state: State) => void;
}

/** Keeps one field of a saved state in secure storage. */
function keepSecret<State extends object>(key: string, field: keyof State & string) {
  let lastWritten: string | undefined;
  return {
    takeFrom({ state, ...saved }: StorageValue<State>): StorageValue<State> {
      const { [field]: value, ...others } = state;
      const text = JSON.stringify(value ?? null);
      if (text !== lastWritten) {
        lastWritten = text;
        secureStorage.setItem(key, text).catch((error) => {
          lastWritten = undefined;
          captureException(error, 'write-saved-secret');
        });
      }
      return { ...saved, state: others as State };
    },
    async addTo(saved: StorageValue<State>): Promise<StorageValue<State>> {
      const text = await secureStorage.getItem(key);
      return { ...saved, state: { ...saved.state, ...(text && { [field]: JSON.parse(text) }) } };
    },
  };
}

/** How a store is saved: every option of zustand's `persist` middleware that our stores share stands here. */
export function savedAs<State>(options: SavedAs<State>) {
  const { name, version, fields, secretField, migrate, partialize, read, onLoaded } = options;
  const secret = secretField && keepSecret<Partial<State>>(`${name}.${secretField}`, secretField);
  const storage: PersistStorage<Partial<State>> = {
    async getItem(key) {
      try {
        const saved = await (read ?? readSavedStore<Partial<State>>)(key);
        if (!saved || !secretField || !secret) return saved;
        if (!(secretField in saved.state)) return await secret.addTo(saved);
        // Older versions kept it in the clear.
        await storage.setItem(key, saved);
        return saved;
      } catch (error) {
        captureException(error, 'read-saved-store');
        return readSavedStore(key);
      }
    },
    setItem: (key, value) => writeSavedStore(key, secret ? secret.takeFrom(value) : value),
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
    merge: (saved: unknown, state: State): State => ({ ...state, ...readFields(fields, saved) }),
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
