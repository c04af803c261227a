import { requestAndroidAlarmPermission } from '../../../bootstrap/notifications/useNotifications';
import { useDialog } from '../../../components/dialogs/useDialog';
import { I18n } from '../../../localisation/I18n';
import { permissions } from '../../../platform/permissions';
import { useSettingsStore } from '../../../store/modules/userSettings';
import { checkAndroidAlarmPermission, checkNotificationPermissions } from '../../../utils/localNotifications';

const openSettings = () => void permissions.openSettings().catch(() => undefined);

/** Turning it on needs the phone's leave. */
export function useTrainingNotificationsSwitch(): () => Promise<void> {
  const { openToast } = useDialog();

  return async () => {
    const { trainingNotifications, setNotificationPreferences } = useSettingsStore.getState();
    if (trainingNotifications) {
      setNotificationPreferences({ trainingNotifications: false });
      return;
    }
    try {
      await checkNotificationPermissions(true);
    } catch {
      const message = I18n.t('app.notificationsBlocked');
      openToast({ toastProps: { message, type: 'error', onPress: openSettings }, toastDuration: 5000 });
      return;
    }
    if (checkAndroidAlarmPermission()) setNotificationPreferences({ trainingNotifications: true });
    else requestAndroidAlarmPermission();
  };
}
