import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { currentSet, holdClock, play, seconds, session, setNamed, warmCircuits } from '../../session/testSession';
import { ImmersiveWorkoutContext, type ActiveOutro, type ImmersiveWorkoutContextValue } from '../context/immersiveWorkoutContext';
import { useOutroVisibilityEffect } from './useOutroVisibilityEffect';

const mockDisplayCompletionModal = jest.fn();
jest.mock('../../completion/useWorkoutCompletionModal', () => ({
  useWorkoutCompletionModal: () => ({ displayCompletionModal: mockDisplayCompletionModal }),
}));

holdClock();

const showOutro = (activeOutro: ActiveOutro) =>
  renderHook(useOutroVisibilityEffect, {
    wrapper: ({ children }: { children: ReactNode }) => (
      <ImmersiveWorkoutContext value={{ activeOutro } as ImmersiveWorkoutContextValue}>{children}</ImmersiveWorkoutContext>
    ),
  });

test('the outro of the warm-up closes its last set, unless she has left', async () => {
  await play(warmCircuits, { mode: 'immersive' });
  session().completeSet(setNamed('W1'));
  session().setIsWarmupCompletedOverlayVisible(true);
  const left = showOutro('warmup');
  await act(() => seconds(2));
  left.unmount();
  await act(() => seconds(2));
  expect(currentSet()).toBe('W2');

  showOutro('warmup');
  await act(() => seconds(3));
  expect([currentSet(), session().isWarmupCompletedOverlayVisible]).toEqual(['A1', false]);
});

test('the workout stands still until its completion page comes, which waits beneath another screen', async () => {
  await play(warmCircuits, { mode: 'immersive' });
  session().setIsPaused(true, { owner: 'quitMenu' });
  showOutro('workout');
  act(() => session().setIsPaused(false, { owner: 'quitMenu' }));
  act(() => session().setIsPaused(false));
  expect(session().isPaused).toBe(true);
  act(() => session().setIsPaused(true, { owner: 'otherScreen' }));
  await act(() => seconds(4));
  expect(mockDisplayCompletionModal).not.toHaveBeenCalled();
  act(() => session().setIsPaused(false, { owner: 'otherScreen' }));
  await act(() => seconds(3));
  expect(mockDisplayCompletionModal).toHaveBeenCalledTimes(1);
});
