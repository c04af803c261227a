import type { DeviceLanguages, DeviceTimeZone } from './locale';

export const deviceLanguages: DeviceLanguages = () => navigator.languages;

// A browser's `Date` follows it; what the page has drawn doesn't.
export const deviceTimeZone: DeviceTimeZone = () => Intl.DateTimeFormat().resolvedOptions().timeZone;
