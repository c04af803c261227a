import { keyValueStorage } from './keyValueStorage';
import type { SecureStorage } from './secureStorage';

// A browser keeps nothing safer than its ordinary storage: the browser build is for development.
export const secureStorage: SecureStorage = {
  ...keyValueStorage,
  getItem: (key) => keyValueStorage.getItem(key),
  setItem: (key, value) => keyValueStorage.setItem(key, value),
  removeItem: (key) => keyValueStorage.removeItem(key),
  adoptPlainItem: async () => undefined,
};
