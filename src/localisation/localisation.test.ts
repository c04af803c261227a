import { format } from 'date-fns/format';

import { deviceLanguages } from '@/platform/locale';
import { convertTimeDisplay } from './convertTimeDisplay';
import { detectLocale } from './detectLocale';
import { I18n } from './I18n';
import { getLanguageFromLocale, type Locale, LANGUAGES } from './languages';

jest.mock('@/platform/locale', () => ({ deviceLanguages: jest.fn() }));

function start(stored: Locale | null, languages: string[]) {
  jest.mocked(deviceLanguages).mockReturnValue(languages);
  const setLocale = jest.fn();
  detectLocale({ locale: stored, setLocale });
  return setLocale;
}

describe('the language at start-up', () => {
  test.each<[stored: Locale | null, device: string[], expected: Locale | '', saved: boolean]>([
    ['en-US', ['zh-Hant-TW'], 'en-US', false],
    ['zh-TW', ['en-US'], 'zh-TW', false],
    [null, ['fr-FR', 'zh-Hant-TW'], 'en-US', true],
    [null, ['EN-GB'], 'en-US', true],
    [null, ['ja-JP'], 'en-US', true],
    [null, ['zh-Hant-TW', 'en-US'], 'zh-TW', true],
    [null, ['vi-VN'], 'zh-TW', true],
    [null, ['en'], 'zh-TW', true],
    [null, [], '', false],
  ])('stored %p on a device in %p gives %p', (stored, device, expected, saved) => {
    const setLocale = start(stored, device);

    expect(I18n.locale).toBe(expected);
    expect(setLocale.mock.calls).toEqual(saved ? [[expected]] : []);
  });

  test('dates follow it, and keep theirs when the device names no language', () => {
    const monday = new Date(2024, 2, 4);
    start('zh-TW', []);
    expect(format(monday, 'EEEE')).toBe('星期一');
    start(null, []);
    expect(format(monday, 'EEEE')).toBe('星期一');
    start('en-US', []);
    expect(format(monday, 'EEEE')).toBe('Monday');
  });
});

describe('looking a text up', () => {
  test.each<[what: string, locale: Locale | '', text: () => unknown, expected: unknown]>([
    ['an empty text', 'en-US', () => I18n.t('settings.madeBySuffix'), ''],
    ['a text of one space', 'zh-TW', () => I18n.t('explore.challenge.descriptionPart3', { totalDays: 7 }), ' '],
    ['a space at the end', 'en-US', () => I18n.t('challengeCalendar.membersWhoCompletedText1'), "You're part of the "],
    [
      'a value used twice',
      'en-US',
      () => I18n.t('app.wrongCredentials', { method: 'Google' }).match(/Google/g),
      ['Google', 'Google'],
    ],
    [
      'the other placeholder form',
      'en-US',
      () => I18n.t('global.fieldMinLength', { number: 8 }),
      'At least 8 characters are required',
    ],
    [
      'a percent sign after a value',
      'en-US',
      () => I18n.t('global.uploadingVideoPercentage', { percent: 40 }),
      'Uploading Video 40%',
    ],
    ['a value that looks like a pattern', 'en-US', () => I18n.t('article.author', { name: '$& {{name}}' }), 'By $& {{name}}'],
    [
      'a name with the blank in it',
      'zh-TW',
      () => I18n.t('login.claimTitleFirstName', { firstName: '王 小明' }),
      '歡迎妳，王 小明',
    ],
    ['Chinese while no language is known', '', () => I18n.t('article.author', { name: 'Liora' }), '作者 Liora'],
    ['the list', 'en-US', () => I18n.t('postSignUp.notifications.list').length, 5],
    ['the default for an unknown answer', 'en-US', () => I18n.t('onboarding.step1.null', { defaultValue: 'Health' }), 'Health'],
    [
      'the default for a name every object has',
      'en-US',
      () => I18n.t('onboarding.step1.constructor', { defaultValue: 'Health' }),
      'Health',
    ],
  ])('gives %s', (_, locale, text, expected) => {
    I18n.locale = locale;
    expect(text()).toEqual(expected);
  });
});

test.each([
  ['zh-TW', LANGUAGES.zhTW],
  ['zhTW', LANGUAGES.zhTW],
  ['en-US', LANGUAGES.enUS],
  ['zh-Hant-TW', LANGUAGES.enUS],
  ['', LANGUAGES.enUS],
])('the language of %p', (locale, language) => {
  expect(getLanguageFromLocale(locale)).toBe(language);
});

test('date and time stand on one line, parted by one space, also on a Thai phone', () => {
  const { DateTimeFormat } = Intl;
  // Android falls back to the phone's own language where it doesn't know the one that is asked for.
  jest.spyOn(Intl, 'DateTimeFormat').mockImplementation((locale, options) => {
    return new DateTimeFormat(locale === 'zh-TW' ? 'th-TH' : locale, options);
  });
  const justAfterMidnight = new Date(2024, 2, 5, 0, 7);
  expect(convertTimeDisplay(justAfterMidnight, 'zh-TW')).toBe('2024/03/05 00:07');
  expect(convertTimeDisplay(justAfterMidnight, 'en-US')).toBe('03/05/2024 00:07');
});
