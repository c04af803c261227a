import { act, renderHook } from '@testing-library/react-native';

import { useProfileOverlay } from './useProfileOverlay';

const mockOpenModal = jest.fn();
jest.mock('@/components/modals/useModal', () => ({ useModal: () => ({ openModal: mockOpenModal }) }));
jest.mock('./ProfileOverlayModal', () => ({ ProfileOverlayModal: () => null }));

async function visit({ reaches }: { reaches: boolean }) {
  const profile = renderHook((reached: boolean) => useProfileOverlay(reached), { initialProps: false });
  await act(async () => undefined);
  if (reaches) profile.rerender(true);
  profile.unmount();
}

test('she is pointed to her objectives on her first visit to the profile, and never later', async () => {
  await visit({ reaches: true });
  expect(mockOpenModal).toHaveBeenCalledTimes(1);
  await visit({ reaches: true });
  expect(mockOpenModal).toHaveBeenCalledTimes(1);
});
