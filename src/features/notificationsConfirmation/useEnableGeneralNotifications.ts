import { requestAndroidAlarmPermission } from '../../bootstrap/notifications/useNotifications';
import { useDialog } from '../../components/dialogs/useDialog';
import { I18n } from '../../localisation/I18n';
import { notifications } from '../../platform/notifications';
import { useSettingsStore } from '../../store/modules/userSettings';
import { checkAndroidAlarmPermission, checkNotificationPermissions } from '../../utils/localNotifications';

const openSettings = () => void notifications.openNotificationSettings().catch(() => undefined);

/** Turns the general notifications on once the phone permits them; a refusal is told, with the way to the settings. */
export function useEnableGeneralNotifications() {
  const { openToast } = useDialog();

  const promptToEnableNotifications = async (onDone?: () => void) => {
    try {
      await checkNotificationPermissions(true);
      if (!checkAndroidAlarmPermission()) {
        requestAndroidAlarmPermission();
        return;
      }
      const { generalNotifications, setNotificationPreferences } = useSettingsStore.getState();
      if (!generalNotifications) setNotificationPreferences({ generalNotifications: true });
      onDone?.();
    } catch {
      const message = I18n.t('app.notificationsBlocked');
      openToast({ toastProps: { message, type: 'error', onPress: openSettings }, toastDuration: 5000 });
    }
  };

  return { promptToEnableNotifications, openSettings };
}
