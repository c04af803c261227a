import { useSettingsStore } from '@/store/modules/userSettings';
import { cancelNotification } from '@/utils/localNotifications';
import { obtainNotificationPermissions } from './useNotifications';

/** What she no longer wants may lie on the phone for days. */
const scheduledAhead = ['restEnd', 'setEnd', 'unfinishedWorkout', 'fourDaysWithNoWorkout', 'sevenDaysInactivity'] as const;

/** Turning them on needs the phone's leave: answers whether the choice holds. */
export async function changeTrainingNotifications(trainingNotifications: boolean): Promise<boolean> {
  if (trainingNotifications && !(await obtainNotificationPermissions())) return false;
  useSettingsStore.getState().setNotificationPreferences({ trainingNotifications });
  if (!trainingNotifications) await Promise.all(scheduledAhead.map(cancelNotification));
  return true;
}
