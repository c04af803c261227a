import { getLocales } from 'expo-localization';

/** The language tags of the device ("fr-FR", "zh-Hant-TW"), most preferred first. */
export type DeviceLanguages = () => readonly string[];

export const deviceLanguages: DeviceLanguages = () => getLocales().map((locale) => locale.languageTag);
