import type { SetSpokenLanguage } from './spokenLanguage';

export const setSpokenLanguage: SetSpokenLanguage = (locale) => {
  document.documentElement.lang = locale;
};
