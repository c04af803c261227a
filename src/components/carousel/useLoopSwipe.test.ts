import { act, renderHook } from '@testing-library/react-native';
import { useSharedValue } from 'react-native-reanimated';

import { useLoopSwipe } from './useLoopSwipe';

test.each([[1], [-1]])('who has turned by %d card can choose it as soon as it seems to stand still', async (by) => {
  jest.useFakeTimers({ doNotFake: ['queueMicrotask'] });
  const onRest = jest.fn();
  const { result } = await renderHook(() => useLoopSwipe({ position: useSharedValue(0), cardWidth: 390, onRest }));
  await act(async () => result.current.turn(by));
  await act(() => jest.advanceTimersByTimeAsync(300));
  expect(onRest).not.toHaveBeenCalled();
  await act(() => jest.advanceTimersByTimeAsync(200));
  expect(onRest).toHaveBeenCalledWith(by);
});
