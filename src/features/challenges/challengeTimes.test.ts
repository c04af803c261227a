/** @jest-environment ./scripts/jest/timeZones.js */
import { notifications } from '@/platform/notifications';
import { getReminderTime, scheduleStartReminder } from './card/startReminder';
import { computeDatesForEachItem } from './challengeDays';
import { getHoursMinutesSecondsCountdown, getNextRelease } from './model/countdown';
import { testChallenge } from './testChallenge';

declare const standIn: (timeZone: string) => void;

test.each([
  ['at the hour of the change', '2026-03-02T16:00:00Z', ['16:00 16:00', '16:00 15:59', '16:00 15:59']],
  ['before it', '2026-03-02T08:00:00Z', ['08:00 16:00', '16:00 15:59', '16:00 15:59']],
  ['at half past', '2026-03-02T08:30:00Z', ['08:30 16:30', '16:30 16:29', '16:30 16:29']],
])('the days of a challenge that starts %s', (_, startDate, expected) => {
  const days = computeDatesForEachItem(testChallenge('WRW', { startDate }));
  const time = (date: Date) => date.toISOString().slice(11, 16);
  expect(days.map((day) => `${time(day.startDate)} ${time(day.endDate)}`)).toEqual(expected);
  expect(days.map(({ id }) => id)).toEqual(['w0', 'r1', 'w2']);
});

test('a countdown counts up once its time has passed', () => {
  const end = new Date('2026-03-02T16:00:00Z');
  const left = (seconds: number) => Object.values(getHoursMinutesSecondsCountdown(end, end.getTime() - seconds * 1000)).join(' ');
  expect([left(100 * 86400 + 3661), left(7), left(0), left(-65)]).toEqual(['100 1 1 1', '0 0 0 7', '0 0 0 0', '0 0 1 5']);
});

test.each([
  [new Date(2026, 2, 4, 0, 0), new Date(2026, 2, 4, 7)],
  [new Date(2026, 2, 4, 7, 30), new Date(2026, 2, 4, 7)],
  [new Date(2026, 2, 4, 8, 0), new Date(2026, 2, 5, 7)],
])('for a start at %s the reminder comes at %s', (start, reminder) => {
  expect(getReminderTime(start.toISOString(), new Date(2026, 2, 1))).toEqual(reminder);
});

test('a reminder that the phone would not show is not promised', async () => {
  const { isPermitted, requestPermission, schedule } = jest.mocked(notifications);
  const challenge = testChallenge('WRW', { startDate: new Date(Date.now() + 3 * 86_400_000).toISOString() });
  isPermitted.mockResolvedValueOnce(false);
  requestPermission.mockResolvedValueOnce(false);
  expect(await scheduleStartReminder(challenge)).toBe('refused');
  expect(schedule).not.toHaveBeenCalled();
  expect(await scheduleStartReminder(challenge)).toBe('scheduled');
});

test('where summer time begins, the days still change at 16:00 in UTC', () => {
  standIn('America/New_York');
  const change = new Date('2027-03-14T16:00:00Z');
  jest.useFakeTimers({ now: change });
  const [first, second] = computeDatesForEachItem(testChallenge('WRW', { startDate: '2027-03-13T16:00:00Z' }));
  expect([first.endDate, second.startDate, getNextRelease(Date.parse('2027-03-13T17:00:00Z'))]).toEqual([change, change, change]);
});
