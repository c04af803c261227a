import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps, ReactNode } from 'react';
import { Button as MockButton } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { DialogProvider } from '@/components/dialogs/DialogProvider';
import { I18n } from '@/localisation/I18n';
import { permissions } from '@/platform/permissions';
import { picturePicker } from '@/platform/picturePicker';
import { AddCollage } from './AddCollage';
import type { CollageHalf } from './CollageHalf';

jest.mock('@/platform/permissions', () => ({ permissions: { check: jest.fn(), request: jest.fn() } }));
jest.mock('@/platform/picturePicker', () => ({ picturePicker: { takePicture: jest.fn() } }));
jest.mock('@/components/screen/Screen', () => ({ Screen: ({ children }: { children: ReactNode }) => children }));
jest.mock('@/components/modals/useModal', () => ({ useModal: () => ({}) }));
jest.mock('@/components/pickers/DateTimePicker', () => ({}));
jest.mock('./CollageHalf', () => ({
  CollageHalf: ({ side, onChooseSource }: ComponentProps<typeof CollageHalf>) => (
    <MockButton title={String(side)} onPress={() => onChooseSource('', 0)} />
  ),
}));

test('who refuses the camera is told how to allow it', async () => {
  jest.useFakeTimers();
  I18n.locale = 'en-US';
  jest.mocked(permissions.check).mockResolvedValue('denied');
  jest.mocked(permissions.request).mockResolvedValue('denied');
  const screenProps = { route: { params: {} }, navigation: { addListener: () => () => undefined } };
  const insets = { top: 0, right: 0, bottom: 0, left: 0 };
  await render(
    <SafeAreaProvider initialMetrics={{ frame: { x: 0, y: 0, width: 390, height: 844 }, insets }}>
      <DialogProvider>
        <AddCollage {...(screenProps as unknown as ComponentProps<typeof AddCollage>)} />
      </DialogProvider>
    </SafeAreaProvider>,
  );
  await act(async () => fireEvent.press(screen.getByText('0')));
  screen.getByText(/^Please allow camera usage/);
  expect(screen.queryByText(/went wrong/)).toBeNull();
  expect(picturePicker.takePicture).not.toHaveBeenCalled();
});
