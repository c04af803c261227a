import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { keyValueStorage } from '@/platform/keyValueStorage';
import { ActiveTimePerWeek } from './ActiveTimePerWeek';
import { getProgression } from './ObjectiveCard';
import { listChoices } from './ObjectiveSelectionModal';

const mockOpenModal = jest.fn();
const mockOpenToast = jest.fn();
jest.mock('@/components/modals/useModal', () => ({ useModal: () => ({ openModal: mockOpenModal }) }));
jest.mock('@/components/dialogs/useDialog', () => ({ useDialog: () => ({ openToast: mockOpenToast }) }));
jest.mock('@/features/progression/useProgression', () => ({ useProgression: () => ({ currentProgram: { minDays: 3 } }) }));

test('a new objective is confirmed only once the phone has stored it', async () => {
  render(<ActiveTimePerWeek isLoading={false} isError={false} activeTimeThisWeek={45} disableAnimations />);
  await act(async () => undefined);
  fireEvent.press(screen.getByRole('button'));
  const { onConfirm, defaultValue } = mockOpenModal.mock.lastCall[0].modalProps;
  expect(defaultValue).toBe(60);

  jest.mocked(keyValueStorage.setItem).mockRejectedValueOnce(new Error('full'));
  await act(async () => onConfirm(120));
  expect(mockOpenToast.mock.calls.map(([{ toastProps }]) => toastProps.type)).toEqual(['error']);
  expect(screen.getByText('75%')).toBeTruthy();

  await act(async () => onConfirm(90));
  expect(mockOpenToast.mock.lastCall[0].toastProps.type).toBe('success');
  expect(screen.getByText('50%')).toBeTruthy();
});

test('progress and choices', () => {
  expect([getProgression(2, 3), getProgression(5, 4), getProgression(1), getProgression(undefined, 4)]).toEqual([67, 125, 0, 0]);
  expect(listChoices({ minimumValue: 30, maximumValue: 300, step: 10 })).toHaveLength(28);
});
