import { act, renderHook } from '@testing-library/react-native';

import { updateUser } from '@/api/userProfile';
import type { AlertProps } from '@/components/dialogs/alert';
import { DialogContext, type DialogContextValue } from '@/components/dialogs/useDialog';
import { restartApp } from '@/platform/restart';
import { useInterfaceStore } from '@/store/modules/interface';
import { useSettingsStore } from '@/store/modules/userSettings';
import { logEvent } from '@/utils/analytics';
import { type LanguageContext, useLanguageSelect } from './useLanguageSelect';

jest.mock('@react-navigation/native', () => ({ useNavigation: () => ({}), StackActions: {} }));
jest.mock('@/api/userProfile', () => ({ updateUser: jest.fn(async () => ({})) }));
jest.mock('@/platform/restart', () => ({ restartApp: jest.fn(async () => undefined) }));
jest.mock('@/platform/supportChat', () => ({
  supportChat: { updateUser: () => Promise.reject(new Error('the chat is off')) },
}));
jest.mock('@/utils/analytics', () => ({ logEvent: jest.fn(async () => undefined) }));

const { openLoader } = useInterfaceStore.getState();
const dialogs = { openAlert: jest.fn(), openLoader, closeLoader: jest.fn(), openToast: jest.fn() };
const storedLocale = () => useSettingsStore.getState().locale;

beforeEach(() => {
  jest.clearAllMocks();
  jest.useFakeTimers();
  useSettingsStore.setState({ locale: 'en-US' });
});
afterEach(() => jest.useRealTimers());

async function chooseChinese(context: LanguageContext) {
  const { result } = await renderHook(() => useLanguageSelect(context), {
    wrapper: ({ children }) => <DialogContext value={dialogs as unknown as DialogContextValue}>{children}</DialogContext>,
  });
  result.current.onPressConfirm('zh-TW');
  const [{ buttons }] = dialogs.openAlert.mock.lastCall as [AlertProps];
  expect(storedLocale()).toBe('en-US');
  await act(async () => {
    buttons!.at(-1)!.onPress!();
    await jest.advanceTimersByTimeAsync(2500);
  });
}

test.each([
  ['landing', 0],
  ['settings', 1],
] as const)('on the %s screen the choice is stored and the app restarts', async (context, backendCalls) => {
  await chooseChinese(context);
  expect(storedLocale()).toBe('zh-TW');
  expect(updateUser).toHaveBeenCalledTimes(backendCalls);
  expect(restartApp).toHaveBeenCalledTimes(1);
  expect(logEvent).toHaveBeenCalledWith(`${context}_language`, { languageCode: 'zh-TW' });
});

test('a member keeps her language when the backend does not hear of the new one', async () => {
  jest.mocked(updateUser).mockRejectedValueOnce(new Error('offline'));
  await chooseChinese('settings');
  expect(storedLocale()).toBe('en-US');
  expect(restartApp).not.toHaveBeenCalled();
  expect(dialogs.openToast).toHaveBeenCalledTimes(1);
  expect(dialogs.closeLoader).toHaveBeenCalledTimes(1);
});
