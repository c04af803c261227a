import { keyValueStorage } from './keyValueStorage';
import { outsideService } from './outsideService';
import { mapOf, number, read, text, whole } from './schema';

export interface RemoteValue {
  asString(): string;
  asBoolean(): boolean;
}

type Values = Record<string, string>;

const STORAGE_KEY = 'remote-configuration';
const MEANS_TRUE = /^(1|true|t|yes|y|on)$/i;
const values = mapOf(text);
const savedValues = whole({ active: values, fetchedAt: number });
const service = outsideService('remote-config');

let defaults: Values = {};
let active: Values = {};
let fetchedAt = 0;
let minimumFetchIntervalMillis = 12 * 60 * 60 * 1000;

// What was activated last stays in force until the next answer, also over a restart without a network.
const restored = keyValueStorage
  .getItem(STORAGE_KEY)
  .then((saved) => {
    ({ active, fetchedAt } = read(savedValues, JSON.parse(saved ?? 'null')) ?? { active, fetchedAt });
  })
  .catch(() => undefined);

let underWay: Promise<void> | undefined;
async function fetchValues() {
  await restored;
  const age = Date.now() - fetchedAt;
  if (!service.isOn || (age >= 0 && age < minimumFetchIntervalMillis)) return;
  active = read(values, await service.read()) ?? {};
  fetchedAt = Date.now();
  await keyValueStorage.setItem(STORAGE_KEY, JSON.stringify({ active, fetchedAt }));
}

/** Values that are changed from afar while the app is out in the world. */
export const remoteConfiguration = {
  setDefaults(values: Values) {
    defaults = values;
  },
  setMinimumFetchInterval(milliseconds: number) {
    minimumFetchIntervalMillis = milliseconds;
  },
  /** Asked again too soon, what is already held stays. */
  fetchAndActivate(): Promise<void> {
    underWay ??= fetchValues().finally(() => {
      underWay = undefined;
    });
    return underWay;
  },
  getValue(key: string): RemoteValue {
    const value = active[key] ?? defaults[key] ?? '';
    return { asString: () => value, asBoolean: () => MEANS_TRUE.test(value) };
  },
};
