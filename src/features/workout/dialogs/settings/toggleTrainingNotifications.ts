import { whenNotificationsAllowed } from '../../../../bootstrap/notifications/useNotifications';
import { useSettingsStore } from '../../../../store/modules/userSettings';

/** Turning them on needs the phone's leave. */
export async function toggleTrainingNotifications(): Promise<void> {
  const { trainingNotifications, setNotificationPreferences } = useSettingsStore.getState();
  if (trainingNotifications) setNotificationPreferences({ trainingNotifications: false });
  else await whenNotificationsAllowed(() => setNotificationPreferences({ trainingNotifications: true }));
}
