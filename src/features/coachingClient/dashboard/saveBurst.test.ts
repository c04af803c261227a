import { saveBurst } from './saveBurst';

test('the first tap is saved at once, the last one of a burst after it, and never beside another save', async () => {
  jest.useFakeTimers();
  const saved: number[] = [];
  let finish = () => {};
  const burst = saveBurst<number>(500, (value) => {
    saved.push(value);
    return new Promise((resolve) => {
      finish = resolve;
    });
  });

  burst.push(250);
  burst.push(750);
  expect(saved).toEqual([250]);
  await jest.advanceTimersByTimeAsync(600);
  // The first save is slow.
  expect([saved, burst.isBusy()]).toEqual([[250], true]);
  finish();
  await jest.advanceTimersByTimeAsync(0);
  expect(saved).toEqual([250, 750]);

  finish();
  await jest.advanceTimersByTimeAsync(600);
  expect([saved, burst.isBusy()]).toEqual([[250, 750], false]);
});
