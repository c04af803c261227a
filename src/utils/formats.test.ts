import { I18n } from '@/localisation/I18n';
import { formatRelativeDateTime, getFormattedDate, getRemainingTime, getWeekDateRangeText } from './date';
import { convertSecondsToTimeLabel, formatTimer, getFormattedDuration, getFormattedDurationForWorkoutTimers } from './durations';
import { shuffleArray } from './lists';
import { formatCounter, formatNumberOfPeople, getNumberWithOrdinal, toFixedTenths, toTenths, toWhole } from './numbers';

const now = new Date(2024, 2, 5, 15, 5);

beforeEach(() => {
  jest.useFakeTimers({ now });
  I18n.locale = 'en-US';
});
afterEach(() => jest.useRealTimers());

test('dates follow the language', () => {
  const patterns = [undefined, 'LL', 'll', 'L', 'MMMM D', 'Do', 'YYYY/M/D'];
  expect(patterns.map((pattern) => getFormattedDate(now, pattern))).toEqual([
    'Mar. 5',
    'March 5, 2024',
    'Mar 5, 2024',
    '03/05/2024',
    'March 5',
    '5th',
    '2024/3/5',
  ]);
  expect(getFormattedDate('2024-03-05', 'D')).toBe('5');
  expect(getWeekDateRangeText(now)).toBe('Mar 4, 2024 - Mar 10, 2024');
  expect(formatRelativeDateTime(now, now)).toBe('Today, 3:05 PM');
  expect(formatRelativeDateTime(new Date(2024, 2, 4, 9), now)).toBe('Yesterday, 9:00 AM');
  expect(formatRelativeDateTime(new Date(2024, 1, 20, 9), now)).toBe('Tuesday, 9:00 AM');

  I18n.locale = 'zh-TW';
  expect(formatRelativeDateTime(now, now)).toBe('今天 15:05');
  expect(getFormattedDate(now)).toBe('2024年3月5日');
  expect(getFormattedDate(now, 'MMMM DD, YYYY')).toBe('2024年3月5日');
  expect(getFormattedDate(now, 'MMM D, YYYY')).toBe('2024年3月5日');
  expect(getFormattedDate(now, 'MMMM D')).toBe('3月5日');
  expect(getNumberWithOrdinal(3)).toBe('3位');
});

test('the remaining time carries its minutes into hours and days', () => {
  const inSeconds = (seconds: number) => new Date(now.getTime() + seconds * 1000);
  expect(getRemainingTime(inSeconds(3 * 3600 - 30), now)).toEqual({ days: 0, hours: 3, minutes: 0 });
  expect(getRemainingTime(inSeconds(24 * 3600 - 1), now)).toEqual({ days: 1, hours: 0, minutes: 0 });
  expect(getRemainingTime(inSeconds(3 * 3600 - 30), now, true)).toEqual({ days: 0, hours: 2, minutes: 59, seconds: 30 });
  expect(getRemainingTime(inSeconds(-5), now)).toEqual({ days: 0, hours: 0, minutes: 0 });
  expect(getRemainingTime(null, now)).toEqual({ days: 0, hours: 0, minutes: 0 });
});

test.each([
  [formatTimer(65_000), '01 : 05'],
  [formatTimer(65_000, { condensed: true }), '1:05'],
  [formatTimer(75_000, { onlySeconds: true }), '75'],
  [formatTimer(5_000, { onlySeconds: true }), '05'],
  [convertSecondsToTimeLabel(0), '00:00'],
  [convertSecondsToTimeLabel(undefined), ''],
  [convertSecondsToTimeLabel(3600), '01:00:00'],
  [convertSecondsToTimeLabel(59.9), '00:59'],
  [convertSecondsToTimeLabel(61, true), '00:01:01'],
  [getFormattedDurationForWorkoutTimers(5), '0:05'],
  [getFormattedDurationForWorkoutTimers(65), '01:05'],
  [getFormattedDuration(5400, true), '1h 30′ '],
  [getFormattedDuration(0), ''],
  [formatCounter(9999), '9,999'],
  [formatCounter(10_000), '10K'],
  [formatCounter(1_234_567, false), '1,234,567'],
  [formatNumberOfPeople(1000), '1000'],
  [formatNumberOfPeople(1001), '1K'],
  [formatNumberOfPeople(1250), '1.3K'],
  [toWhole(42.857142857142854), '43'],
  [toWhole(-0.4), '0'],
  [toTenths(60.25), '60.3'],
  [toTenths(60.0000001), '60'],
  [toFixedTenths(67.35), '67.4'],
  [toFixedTenths(-0.04), '0.0'],
])('writes %j as %j', (text, expected) => expect(text).toBe(expected));

test('English ordinals know the teens', () => {
  expect([1, 2, 3, 4, 11, 12, 13, 21, 101, 111].map(getNumberWithOrdinal).join(' ')).toBe(
    '1st 2nd 3rd 4th 11th 12th 13th 21st 101st 111th',
  );
});

test('a shuffled list leaves no item in its place', () => {
  const list = Array.from({ length: 9 }, (_, index) => index);
  for (let round = 0; round < 50; round++) {
    expect(shuffleArray([...list]).some((item, index) => item === index)).toBe(false);
  }
});
