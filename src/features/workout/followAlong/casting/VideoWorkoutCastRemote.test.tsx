import { fireEvent, render, screen } from '@testing-library/react-native';

import type { CastClient } from '@/platform/casting';
import { I18n } from '@/localisation/I18n';
import type { FollowAlongWorkout } from '../followAlongWorkout';
import { VideoWorkoutCastRemote } from './VideoWorkoutCastRemote';

const mockStopCasting = jest.fn();
jest.mock('./useVideoWorkoutCastRemote', () => ({
  useVideoWorkoutCastRemote: () => ({ isLoading: true, stopCasting: mockStopCasting }),
}));
jest.mock('react-native-safe-area-context', () => ({ useSafeAreaInsets: () => ({ bottom: 0 }) }));
jest.mock('@/components/modals/useModal', () => ({ useModal: () => ({}) }));
jest.mock('@/components/favorites/useFavorites', () => ({ isFavoriteIn: () => false, useFavoriteToggles: () => ({}) }));

test('while a television takes its time she sees which one, and can take the class back', () => {
  I18n.locale = 'en-US';
  render(
    <VideoWorkoutCastRemote
      session={{ television: { id: 'living-room', name: 'Living room' }, client: {} as CastClient }}
      workout={{ id: 'hips' } as FollowAlongWorkout}
      videoUrl=""
      defaultVideoTimer={0}
      isCovered={false}
      onCastingEnds={jest.fn()}
    />,
  );
  expect(screen.getByText('Living room')).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('button', { name: 'Stop casting' }));
  expect(mockStopCasting).toHaveBeenCalled();
});
