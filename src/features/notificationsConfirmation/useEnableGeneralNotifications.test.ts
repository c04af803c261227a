import { renderHook } from '@testing-library/react-native';

import { alert } from '@/components/dialogs/alert';
import { notifications } from '@/platform/notifications';
import { useSettingsStore } from '@/store/modules/userSettings';
import { useEnableGeneralNotifications } from './useEnableGeneralNotifications';

jest.mock('@/components/dialogs/alert');
jest.mock('@/platform/notifications', () => ({
  notifications: { isPermitted: async () => true, canScheduleExactAlarms: jest.fn() },
}));

test('nothing is turned on until the phone also allows exact alarms', async () => {
  const onDone = jest.fn();
  const before = useSettingsStore.getState();
  const { promptToEnableNotifications } = renderHook(useEnableGeneralNotifications).result.current;

  jest.mocked(notifications.canScheduleExactAlarms).mockReturnValue(false);
  await promptToEnableNotifications(onDone);
  expect(alert).toHaveBeenCalledTimes(1);
  expect(onDone).not.toHaveBeenCalled();
  expect(useSettingsStore.getState()).toEqual(before);

  jest.mocked(notifications.canScheduleExactAlarms).mockReturnValue(true);
  await promptToEnableNotifications(onDone);
  expect(onDone).toHaveBeenCalledTimes(1);
  expect(useSettingsStore.getState()).toEqual({ ...before, generalNotifications: true });
});
