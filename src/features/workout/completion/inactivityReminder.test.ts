import { getInactivityReminderDate } from './useWorkoutCompletionModal';

// The hour of the start decides how many days, the moment of the end from which.
test.each([
  ['2026-05-04T11:59', '2026-05-04T14:00', '2026-05-08T11:00'],
  ['2026-05-04T12:00', '2026-05-04T14:00', '2026-05-09T11:00'],
  ['2026-05-04T23:30', '2026-05-05T00:20', '2026-05-10T11:00'],
  [null, '2026-05-04T09:00', '2026-05-08T11:00'],
])('a workout from %s to %s is followed by a reminder at %s', (start, end, reminder) => {
  expect(getInactivityReminderDate(start ? new Date(start) : null, new Date(end))).toEqual(new Date(reminder));
});
