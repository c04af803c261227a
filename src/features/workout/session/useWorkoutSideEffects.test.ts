import { act, renderHook } from '@testing-library/react-native';

import { useSettingsStore } from '../../../store/modules/userSettings';
import { holdClock, play, questions, session } from './testSession';
import { testCircuit, testWorkout } from './testWorkouts';
import { useWorkoutSideEffects } from './useWorkoutSideEffects';
import { useWorkoutStore } from './workoutStore';

holdClock();

const threeSets = testWorkout('three', [testCircuit('t', 0, [{ sets: [5, 5, 5] }])]);
const completeAll = () =>
  act(async () => {
    while (!session().areEverySetsCompleted()) session().completeCurrentSet();
  });

test('the last set of a guided workout asks whether to complete it', async () => {
  await play(threeSets, { mode: 'guided' });
  renderHook(useWorkoutSideEffects);
  await completeAll();
  expect(session().progression).toBe(100);
  expect(questions.allSetCompleted).toHaveBeenCalledTimes(1);
  expect(session().isCompleted).toBe(false);
});

test('an immersive workout completes by itself, and only at its end', async () => {
  await play(threeSets, { mode: 'immersive' });
  // A change of mode has left the last open set in the middle of the list.
  const [first, second, third] = session().workoutSetIndexes;
  useWorkoutStore.setState({ workoutSetIndexes: [first, second, { ...third, completed: true }], currentIndex: 1 });
  renderHook(useWorkoutSideEffects);
  await act(async () => session().completeCurrentSet());
  expect([session().areEverySetsCompleted(), session().isCompleted]).toEqual([true, false]);

  await act(async () => useWorkoutStore.setState({ currentIndex: 2 }));
  await act(() => jest.advanceTimersByTimeAsync(100));
  expect(session().isCompleted).toBe(true);
  expect(questions.allSetCompleted).not.toHaveBeenCalled();
});

test('another mode starts the clock of the set again', async () => {
  await play(threeSets, { mode: 'guided' });
  renderHook(useWorkoutSideEffects);
  await act(async () => session().resumeSetTimer());
  await act(() => jest.advanceTimersByTimeAsync(4000));
  expect(session().currentSetTimer).toBe(4000);
  await act(async () => useSettingsStore.setState({ workoutMode: 'advanced' }));
  expect(session().currentSetTimer).toBe(0);
});
