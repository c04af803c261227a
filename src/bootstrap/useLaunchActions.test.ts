import { renderHook } from '@testing-library/react-native';

import { readAccessToken, saveTokens } from '@/api/tokens';
import { notifications } from '@/platform/notifications';
import { useAuthStore } from '@/store/modules/auth';
import { useProfileStore } from '@/store/modules/userProfile';
import { useSettingsStore } from '@/store/modules/userSettings';
import { logEvent } from '@/utils/analytics';
import { checkLaunchCount } from '@/utils/launchCount';
import { useLaunchActions } from './useLaunchActions';

jest.mock('@/utils/analytics');

test('a launch counts once, moves the reminder a week ahead, and drops a session without a profile', async () => {
  jest.useFakeTimers({ now: new Date(2026, 2, 4, 18, 0) });
  await saveTokens({ accessToken: 'access', refreshToken: 'refresh' });
  useAuthStore.setState({ connected: true, accessToken: 'access', refreshToken: 'refresh' });
  useProfileStore.setState({ id: null, email: 'anna@veza.example' });
  useSettingsStore.setState({ trainingNotifications: true });

  renderHook(useLaunchActions).unmount();
  // A gate that opens again brings the app back.
  renderHook(useLaunchActions);
  await jest.advanceTimersByTimeAsync(0);

  expect(await checkLaunchCount()).toBe(1);
  expect(jest.mocked(logEvent).mock.calls).toEqual([['app_launch']]);
  expect(notifications.schedule).toHaveBeenCalledTimes(1);
  expect(notifications.schedule).toHaveBeenCalledWith(expect.objectContaining({ id: '1' }), {
    timestamp: new Date(2026, 2, 11, 18, 0).getTime(),
    repeat: undefined,
  });
  expect(useAuthStore.getState()).toMatchObject({ connected: false, accessToken: null, refreshToken: null });
  expect(await readAccessToken()).toBeNull();
  expect(useProfileStore.getState().email).toBe('anna@veza.example');
});
