export type Locale = 'en-US' | 'zh-TW';

export type Language = {
  /** Traditional Chinese: short titles can stand vertically, words and names join without a space. */
  isVerticalLanguage: boolean;
  locale: Locale;
  /** The language's name in its own language, for the pickers. */
  longName: string;
  shortName: 'en' | 'zh';
  /** The label of the language button on the landing screen. */
  translatedShortName: string;
};

export const LANGUAGES: Record<'enUS' | 'zhTW', Language> = {
  enUS: {
    isVerticalLanguage: false,
    locale: 'en-US',
    longName: 'English',
    shortName: 'en',
    translatedShortName: 'en',
  },
  zhTW: {
    isVerticalLanguage: true,
    locale: 'zh-TW',
    longName: '繁體中文',
    shortName: 'zh',
    translatedShortName: '中文',
  },
};

/** The language of a locale or of a key of `LANGUAGES`; English for anything unknown. */
export function getLanguageFromLocale(locale: string | null): Language {
  const key = locale?.replace('-', '');
  return key === 'zhTW' ? LANGUAGES.zhTW : LANGUAGES.enUS;
}

/** For `Intl`: Android knows Chinese by its script only, and answers "zh-TW" in the language and calendar of the phone. */
export const getPhoneLocale = (locale: string) => locale.replace('zh-TW', 'zh-Hant-TW');

export function isChinese(holder: { locale: string }): boolean {
  return getLanguageFromLocale(holder.locale).shortName === 'zh';
}

/** The language that the support chat uses for the member. */
export function getIntercomOverrideLanguage(locale: string): 'en' | 'zh-TW' {
  return locale === 'en-US' ? 'en' : 'zh-TW';
}
