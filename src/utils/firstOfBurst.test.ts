import { firstOfBurst } from './firstOfBurst';

test('a refused call starts the wait again', () => {
  jest.useFakeTimers();
  const isFirst = firstOfBurst(500);
  const answers = [0, 200, 400, 499, 500].map((pause) => {
    jest.advanceTimersByTime(pause);
    return isFirst();
  });
  expect(answers).toEqual([true, false, false, false, true]);
});
