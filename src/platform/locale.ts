import { getCalendars, getLocales } from 'expo-localization';

/** The language tags of the device ("fr-FR", "zh-Hant-TW"), most preferred first. */
export type DeviceLanguages = () => readonly string[];

export const deviceLanguages: DeviceLanguages = () => getLocales().map((locale) => locale.languageTag);

/** Where the phone is now ("Asia/Taipei"). Its `Date` stays in the zone in which the app began. */
export type DeviceTimeZone = () => string | null;

export const deviceTimeZone: DeviceTimeZone = () => getCalendars()[0].timeZone;
