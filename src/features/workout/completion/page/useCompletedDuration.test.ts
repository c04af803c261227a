import { act, renderHook } from '@testing-library/react-native';

import { keyValueStorage } from '@/platform/keyValueStorage';
import { useCompletedDuration } from './useCompletedDuration';

jest.mock('@/platform/audio', () => require('../../sound/testAudio'));

const keep = (startDate: number) =>
  keyValueStorage.setItem('ongoingWorkout', JSON.stringify({ startDate, lastTimerState: 3_725_000 }));
const kept = async () => JSON.parse((await keyValueStorage.getItem('ongoingWorkout')) ?? 'null')?.startDate;
const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 20)));

test('a finished session leaves its duration and takes its record along, never that of the next', async () => {
  await keep(1);
  const { result, unmount } = renderHook(() => useCompletedDuration('workout'));
  await settle();
  expect(result.current).toBe(3_725_000);
  expect(await kept()).toBeUndefined();
  await keep(2);
  unmount();
  await settle();
  expect(await kept()).toBe(2);
});

test('a page from the history leaves what can be resumed', async () => {
  await keep(3);
  const { result, unmount } = renderHook(() => useCompletedDuration('history', 90));
  await settle();
  unmount();
  await settle();
  expect(result.current).toBe(90_000);
  expect(await kept()).toBe(3);
});
