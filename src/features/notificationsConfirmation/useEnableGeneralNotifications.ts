import { openNotificationSettings, whenNotificationsAllowed } from '@/bootstrap/notifications/useNotifications';
import { useSettingsStore } from '@/store/modules/userSettings';

/** Turns the general notifications on once the phone permits them; a refusal is told, with the way to the settings. */
export function useEnableGeneralNotifications() {
  const promptToEnableNotifications = (onDone?: () => void) =>
    whenNotificationsAllowed(() => {
      const { generalNotifications, setNotificationPreferences } = useSettingsStore.getState();
      if (!generalNotifications) setNotificationPreferences({ generalNotifications: true });
      onDone?.();
    });

  return { promptToEnableNotifications, openSettings: openNotificationSettings };
}
