import { setJSExceptionHandler } from './bootstrap/crash/lastError';
import { addDeveloperMenuItem } from './platform/developerMenu';
import { deviceInformation } from './platform/deviceInformation';
import { errorReporting } from './platform/errorReporting';
import { isDebugBundleID } from './utils/bundleId';
import { getNodeEnvironment } from './utils/envVars';
import { isAndroid } from './utils/os';

/** Before anything is drawn: from here on a failure is reported and kept for the next start. */
export function startServices(): void {
  const { applicationId, buildNumber, versionName } = deviceInformation;
  errorReporting.start({
    enabled: !isDebugBundleID(),
    environment: getNodeEnvironment(),
    dist: versionName ?? '',
    release: `${applicationId()}@${versionName}+${isAndroid ? buildNumber : versionName}`,
  });
  setJSExceptionHandler();

  addDeveloperMenuItem('🕵️ Impersonate a user', () => {
    (require('./bootstrap/debugMenu/impersonateUser') as typeof import('./bootstrap/debugMenu/impersonateUser')).impersonateUser();
  });
  addDeveloperMenuItem('🔔 Print Notifications', () => {
    const { printPendingNotifications } =
      require('./bootstrap/debugMenu/pendingNotifications') as typeof import('./bootstrap/debugMenu/pendingNotifications');
    void printPendingNotifications();
  });
}
