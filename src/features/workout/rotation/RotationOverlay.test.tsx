import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { I18n } from '@/localisation/I18n';
import type { ScreenOrientation } from '@/platform/orientation';
import { RotationOverlay } from './RotationOverlay';

let mockHold: (orientation: ScreenOrientation) => void;
const mockLock = jest.fn(async (_: ScreenOrientation) => undefined);
jest.mock('@/platform/heldOrientation', () => ({
  heldOrientation: { onChange: (listener: typeof mockHold) => ((mockHold = listener), () => undefined) },
}));
jest.mock('@/platform/orientation', () => ({
  screenOrientation: { lock: (orientation: ScreenOrientation) => mockLock(orientation) },
}));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ isFocused: () => true, goBack: () => undefined }),
  useRoute: () => ({ params: { actionToProtect: () => undefined } }),
  useFocusEffect: (effect: () => void) => jest.requireActual('react').useEffect(effect, [effect]),
}));

test.each([
  ['goes back: the pages there are upright', undefined, 'portrait'],
  ['goes on to what is played in landscape', "Let's go!", 'landscape'],
])('she has turned her phone and %s', async (_, press, orientation) => {
  I18n.locale = 'en-US';
  jest.useFakeTimers();
  render(<RotationOverlay />);
  act(() => mockHold('landscape'));
  await act(() => jest.advanceTimersByTimeAsync(1000));
  if (press) fireEvent.press(screen.getByText(press));
  screen.unmount();
  expect(mockLock).toHaveBeenLastCalledWith(orientation);
});
