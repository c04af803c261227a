import { getWeekFigures } from './graph/weekFigures';
import { formatNumberOfSeconds } from './trainingTime';
import { getWeek } from './weeks';

const at = (day: number, hour = 12) => new Date(2026, 11, day, hour);
const workout = (day: number, minutes: number) => ({ createdAt: at(day).toISOString(), duration: minutes * 60 });

test.each([
  ['a Monday', at(21, 0)],
  ['a Friday', at(25)],
  ['a Sunday', at(27, 23)],
])('on %s the week is the one from Monday on, and the last one ends right before it', (_, today) => {
  const week = getWeek(today.getTime());
  const last = getWeek(today.getTime(), 1);
  expect(week.startDate).toEqual(at(21, 0));
  expect(last.startDate).toEqual(at(14, 0));
  expect(last.endDate.getTime() + 1).toBe(week.startDate.getTime());
});

test('the graph adds up each day and leaves room above the longest', () => {
  // Monday is the 21st.
  const figures = getWeekFigures([workout(21, 30), workout(21, 20.5), workout(27, 10)]);
  expect(figures.durationPerDay).toEqual([10, 50.5, 0, 0, 0, 0, 0]);
  expect(figures).toMatchObject({ maximumYAxisUnit: 60, avgDuration: 20 });
});

test.each([
  [[], 50],
  [[49.5], 50],
  [[50], 60],
  [[123], 130],
])('minutes %j need an axis up to %i', (minutes, top) => {
  expect(getWeekFigures(minutes.map((each) => workout(22, each))).maximumYAxisUnit).toBe(top);
});

test.each([
  [59, { days: 0, hours: 0, minutes: 0 }],
  [3599, { days: 0, hours: 0, minutes: 59 }],
  [3660, { days: 0, hours: 1, minutes: 1 }],
  [86_399, { days: 0, hours: 23, minutes: 59 }],
  [90_061, { days: 1, hours: 1, minutes: 0 }],
  [-5, { days: 0, hours: 0, minutes: 0 }],
])('%i seconds of training', (seconds, parts) => expect(formatNumberOfSeconds(seconds)).toEqual(parts));
