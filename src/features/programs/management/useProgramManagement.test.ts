import { act, renderHook } from '@testing-library/react-native';

import { I18n } from '@/localisation/I18n';
import { useProgramManagement } from './useProgramManagement';

const mockRequest = jest.fn<Promise<void>, [string?]>();
const mockCloseModal = jest.fn();
const mockToast = jest.fn();
const mockLog = jest.fn();
const mockConfirm = jest.fn((onConfirm: () => void, ..._texts: unknown[]) => onConfirm());
let mockWeek: object = {};

jest.mock('@react-navigation/native', () => ({ useNavigation: () => ({ isFocused: () => true }) }));
jest.mock('@/navigation/navigationRef', () => ({ navigate: jest.fn() }));
jest.mock('@/components/modals/useModal', () => ({ useModal: () => ({ closeModal: mockCloseModal }) }));
jest.mock('@/components/dialogs/useDialog', () => ({ useDialog: () => ({ openToast: mockToast }) }));
jest.mock('@/components/dialogs/alert', () => ({ confirmPopup: (...popup: [() => void]) => mockConfirm(...popup) }));
jest.mock('@/utils/analytics', () => ({ logEvent: (...event: unknown[]) => mockLog(...event) }));
jest.mock('@/features/progression/useProgression', () => ({
  useProgression: () => ({
    currentProgram: { id: 'p', translations: { title: 'Strong' }, weeks: [{ position: 1, programWeek: { id: 'w1' } }] },
    currentWeek: { programWeek: { id: 'w0' } },
    changeWeek: mockRequest,
    resetWeekProgression: mockRequest,
    resetProgramProgression: mockRequest,
    ...mockWeek,
  }),
}));

beforeEach(() => jest.clearAllMocks());

test.each([
  ['onPressChangeWeek', 'w1', undefined, [['week_change', { programId: 'p', programTitle: 'Strong', weekNumber: 2 }]]],
  ['onPressResetWeekProgression', 'w0', 'info', []],
  ['onPressResetProgramProgression', undefined, 'info', []],
] as const)('%s closes the sheet only when it worked', async (action, weekId, toast, events) => {
  const { result } = await renderHook(useProgramManagement);
  mockRequest.mockRejectedValueOnce(new Error('refused'));
  await act(async () => result.current[action](1));
  expect(mockToast).toHaveBeenCalledWith(expect.objectContaining({ toastProps: expect.objectContaining({ type: 'warning' }) }));
  expect(mockCloseModal).not.toHaveBeenCalled();
  expect(mockLog).not.toHaveBeenCalled();

  mockToast.mockClear();
  mockRequest.mockResolvedValueOnce();
  await act(async () => result.current[action](1));
  expect(mockRequest.mock.lastCall?.[0]).toBe(weekId);
  expect(mockToast.mock.calls.map(([{ toastProps }]) => toastProps.type)).toEqual(toast ? [toast] : []);
  expect(mockLog.mock.calls).toEqual(events);
  expect(mockCloseModal).toHaveBeenCalledTimes(1);
});

test.each([
  ['only rest days are open', { type: 'restday', done: false }, undefined],
  ['a workout is', { type: 'workout', done: false }, 'You have uncompleted workouts this week'],
])('another week is taken with a warning only where it is true: %s', async (_, openDay, warning) => {
  I18n.locale = 'en-US';
  const workoutsDoneThisWeek = [{ workoutId: 'w' }];
  mockWeek = { workoutsDoneThisWeek, customWeek: { weekItems: [{ type: 'workout', done: true }, openDay] } };
  const { result } = await renderHook(useProgramManagement);
  await act(async () => result.current.onPressChangeWeek(1));
  expect(mockConfirm.mock.lastCall?.slice(2)).toEqual(['Are you sure ?', warning]);
});
