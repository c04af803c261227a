import { keyValueStorage, type KeyValueStorage } from './keyValueStorage';
import { patientStorage } from './patientStorage';

// A browser keeps nothing safer than its ordinary storage: the browser build is for development.
export const secureStorage: KeyValueStorage = patientStorage(keyValueStorage);
