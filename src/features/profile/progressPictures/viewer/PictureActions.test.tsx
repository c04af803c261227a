import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';

import { startTestServer } from '@/api/testServer';
import { I18n } from '@/localisation/I18n';
import { useWaitingPictures } from '@/store/modules/waitingPictures';
import { PictureActions } from './PictureActions';

const mockConfirm = ({ buttons }: { buttons: { onPress?: () => void }[] }) => buttons.at(-1)!.onPress!();
jest.mock('@/components/dialogs/useDialog', () => ({
  useDialog: () => ({ openAlert: mockConfirm, openToast: () => undefined }),
}));
jest.mock('react-native-safe-area-context', () => ({ useSafeAreaInsets: () => ({ bottom: 0 }) }));
jest.mock('@react-navigation/native', () => ({ useNavigation: () => ({ isFocused: () => false }) }));

test.each([
  ['has arrived', { userUploadId: '', arrivedIn: 'place' }],
  ['is on its way', { userUploadId: 'place', isInHand: true }],
])('nobody seeks a new place for a measurement’s photo that she deletes once it %s', async (_, place) => {
  const requests = startTestServer({ DeleteProgressPicture: () => 'connection lost' });
  const sought = { date: '2026-03-02T12:00:00.000Z', position: 0, savedAt: Date.now() };
  useWaitingPictures.setState({ pictures: [{ kind: 'measurement', recordId: 'today', name: 'photo', sought, ...place }] });
  await render(<PictureActions image={{ id: 'place', url: '' }} type="pictures" />);
  await fireEvent.press(screen.getByRole('button', { name: I18n.t('global.delete') }));
  await waitFor(() => expect(requests).toHaveLength(1));
  expect(useWaitingPictures.getState().pictures.filter((picture) => picture.sought)).toEqual([]);
});
