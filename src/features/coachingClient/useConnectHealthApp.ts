import { useDialog } from '@/components/dialogs/useDialog';
import { I18n } from '@/localisation/I18n';
import { useSettingsStore } from '@/store/modules/userSettings';
import { captureException, logEvent } from '@/utils/analytics';
import { openCoachingHelp } from '@/utils/externalLinks';
import { isIOS } from '@/utils/os';
import { healthManager } from './healthManager';

/** As the phone calls its health store. */
export const HEALTH_APP_NAME = isIOS ? 'Apple Health' : 'Health Connect';

/** Whether the app may read her steps and nutrition from the phone, and how she changes it. */
export function useConnectHealthApp() {
  const { openToast } = useDialog();
  const isHealthAppConnected = useSettingsStore((settings) => settings.isHealthAppConnected);
  const setIsHealthAppConnected = useSettingsStore((settings) => settings.setIsHealthAppConnected);

  /** Tells her when it fails; it never rejects. */
  async function initializeHealthApp(): Promise<void> {
    try {
      await healthManager.init();
      void logEvent('health_app_connection_success');
      setIsHealthAppConnected(true);
    } catch (error) {
      captureException(error, 'init-health-app');
      const help = I18n.t('coachingClient.syncData.pressHere') + I18n.t('coachingClient.syncData.step1Text2');
      const message = `${I18n.t('coachingClient.connect.text')} ${help}`;
      openToast({ toastProps: { message, type: 'warning', onPress: openCoachingHelp }, toastDuration: 5000 });
      void logEvent('health_app_connection_error');
    }
  }

  /** The phone keeps its own permission. */
  const revokeHealthAppPermissions = () => setIsHealthAppConnected(false);

  return { isHealthAppConnected, initializeHealthApp, revokeHealthAppPermissions };
}
