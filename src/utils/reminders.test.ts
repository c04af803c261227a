import { getFutureDate } from './reminders';

beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 4, 20, 12) }));
afterEach(() => jest.useRealTimers());

test.each([
  ['ahead stays', new Date(2026, 4, 20, 13), 'day', new Date(2026, 4, 20, 13)],
  ['an hour ago, daily', new Date(2026, 4, 20, 11), 'day', new Date(2026, 4, 21, 11)],
  ['an hour ago, weekly', new Date(2026, 4, 20, 11), 'week', new Date(2026, 4, 27, 11)],
  ['months ago, daily', new Date(2026, 0, 1, 13), 'day', new Date(2026, 4, 20, 13)],
  ['weeks ago, weekly', new Date(2026, 4, 1, 9), 'week', new Date(2026, 4, 22, 9)],
  ['no date', 'never', 'day', null],
] as const)('the next time of a measurement reminder: %s', (_, date, period, expected) => {
  expect(getFutureDate(date, period)).toEqual(expected);
});
