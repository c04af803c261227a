import { roundUsersCount } from './roundUsersCount';

test.each([
  [undefined, 157_000],
  [0, 157_000],
  [999, 999],
  [1000, 1000],
  [1499, 1000],
  [1500, 2000],
  [203_499, 203_000],
])('%s users are told as %s', (count, told) => expect(roundUsersCount(count)).toBe(told));
