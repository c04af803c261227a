import { keyValueStorage } from '@/platform/keyValueStorage';

const STORAGE_KEY = 'hasMusicBeenPlayedBefore';

let isFeaturedFirst = false;

/** Remembered on the device: her very first music is the featured track. */
export const hasMusicBeenPlayedBefore = {
  async getValue(): Promise<boolean> {
    const value = JSON.parse((await keyValueStorage.getItem(STORAGE_KEY)) ?? 'false') === true;
    isFeaturedFirst = !value;
    return value;
  },
  set value(value: boolean) {
    isFeaturedFirst = !value;
    keyValueStorage.setItem(STORAGE_KEY, JSON.stringify(value)).catch(() => undefined);
  },
};

export const shouldFeaturedTrackBeFirst = () => isFeaturedFirst;
