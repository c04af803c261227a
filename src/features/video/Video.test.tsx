import { act, render, screen } from '@testing-library/react-native';
import { lockAsync, OrientationLock } from 'expo-screen-orientation';

import { screenOrientation } from '@/platform/orientation';
import { Video } from './Video';

jest.mock('expo-screen-orientation', () => {
  const actual = jest.requireActual('expo-screen-orientation');
  return { ...actual, lockAsync: jest.fn(async () => undefined), getOrientationAsync: async () => actual.Orientation.UNKNOWN };
});
jest.mock('@/components/screen/useSideInsets', () => ({ useSideInsets: () => ({ left: 0, right: 0 }) }));
jest.mock('./FullscreenPlayer', () => ({ FullscreenPlayer: () => null }));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ goBack: () => undefined }),
  useRoute: () => ({ params: { player: {} } }),
  useFocusEffect: () => undefined,
}));

test.each([
  ['gives a player its landscape back, though an iPhone that lies flat can’t tell how its screen stood', false],
  ['leaves the screen upright when a link has closed the player, too', true],
])('a film %s', async (_, isPlayerGone) => {
  await screenOrientation.lock('landscape');
  render(<Video />);
  await act(async () => undefined);
  expect(lockAsync).toHaveBeenLastCalledWith(OrientationLock.PORTRAIT_UP);
  if (isPlayerGone) await screenOrientation.lock('portrait');
  await act(async () => screen.unmount());
  expect(lockAsync).toHaveBeenLastCalledWith(isPlayerGone ? OrientationLock.PORTRAIT_UP : OrientationLock.LANDSCAPE);
});
