import { renderHook } from '@testing-library/react-native';

import { keyValueStorage } from '@/platform/keyValueStorage';
import { useSettingsStore } from '@/store/modules/userSettings';
import { useSwappedExercisesAnnouncement } from './useSwappedExercisesAnnouncement';

const mockOpenModal = jest.fn();
jest.mock('@/components/modals/useModal', () => ({ useModal: () => ({ openModal: mockOpenModal }) }));
jest.mock('@/platform/audio', () => require('../../sound/testAudio'));

test('only a member of earlier versions is told that swaps are kept, once', async () => {
  renderHook(useSwappedExercisesAnnouncement);
  expect(mockOpenModal).not.toHaveBeenCalled();

  await keyValueStorage.setItem('userSettingsStorage', JSON.stringify({ state: { workoutSounds: true }, version: 1 }));
  await useSettingsStore.persist.rehydrate();
  renderHook(useSwappedExercisesAnnouncement);
  renderHook(useSwappedExercisesAnnouncement);
  expect(mockOpenModal).toHaveBeenCalledTimes(1);
});
