import { act, renderHook } from '@testing-library/react-native';

import { appState } from '@/platform/appState';
import { useSettingsStore } from '@/store/modules/userSettings';
import { setKeepAwake } from './keepAwake';
import { holdClock, openWorkout, session, warmCircuits } from './testSession';
import { useWorkoutSideEffects } from './useWorkoutSideEffects';

jest.mock('./keepAwake');

holdClock();

test('the screen stays on while she trains, and the session learns when she leaves the app', async () => {
  useSettingsStore.setState({ preventSleepMode: true });
  const onChange = jest.spyOn(appState, 'onChange');
  await openWorkout(warmCircuits);
  const { unmount } = renderHook(useWorkoutSideEffects);
  expect(jest.mocked(setKeepAwake).mock.lastCall).toEqual([false]);
  await act(() => session().startWorkout());
  expect(jest.mocked(setKeepAwake).mock.lastCall).toEqual([true]);

  const [[tell]] = onChange.mock.calls;
  act(() => tell('background'));
  expect(session().goingBackground).toBe(true);
  act(() => tell('active'));
  expect(session().goingBackground).toBe(false);
  unmount();
  expect(jest.mocked(setKeepAwake).mock.lastCall).toEqual([false]);
});
