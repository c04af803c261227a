import { act, renderHook } from '@testing-library/react-native';

import { play, questions, session, holdClock, warmCircuits } from './testSession';
import { testExercise } from './testWorkouts';
import { useCurrentExercise } from './useCurrentExercise';
import { useSessionSetUp } from './useSessionSetUp';
import { useWorkoutStore } from './workoutStore';

holdClock();

test('a refetch in the middle of a workout does not begin it anew', async () => {
  const request = { fullWorkout: warmCircuits, isWarmupWanted: true, eventHandlers: questions };
  const screen = renderHook(useSessionSetUp, { initialProps: undefined as typeof request | undefined });
  expect(screen.result.current).toBe(false);
  await act(async () => screen.rerender(request));
  expect(screen.result.current).toBe(true);

  session().completeCurrentSet();
  await act(async () => screen.rerender({ ...request, fullWorkout: structuredClone(warmCircuits) }));
  expect(session().getTotalSetsCompleted()).toBe(1);
});

test('a link to the workout whose overview shows sets it up again', async () => {
  const request = { fullWorkout: warmCircuits, isWarmupWanted: true, eventHandlers: questions };
  const screen = renderHook((opening: object) => useSessionSetUp(request, opening), { initialProps: {} });
  await act(async () => undefined);
  session().putAside();
  await act(async () => screen.rerender({}));
  expect([screen.result.current, session().workout?.id]).toEqual([true, warmCircuits.id]);
});

test('the current exercise shows a swap at once, and the clock redraws nothing', async () => {
  await play(warmCircuits);
  const onDraw = jest.fn(useCurrentExercise);
  const { result } = renderHook(onDraw);
  act(() => session().onTimeElapsed());
  expect(onDraw).toHaveBeenCalledTimes(1);

  act(() => useWorkoutStore.setState({ exercisesAlternatives: { 'w.0': testExercise('push-up') } }));
  expect(result.current.currentExercise?.id).toBe('push-up');
  expect(result.current.currentCircuitExercise?.id).toBe('w.0');
});
