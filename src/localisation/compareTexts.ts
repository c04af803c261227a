import { I18n } from './I18n';
import { getPhoneLocale } from './languages';

/** For one sort. `localeCompare` looks the language up anew for each pair, which takes Android milliseconds. */
export const compareTexts = () => new Intl.Collator(getPhoneLocale(I18n.locale || I18n.defaultLocale)).compare;
