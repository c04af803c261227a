import { currentSession } from '@/api/memberSession';
import { getName, updateUser } from '@/api/userProfile';
import { confirmPopup } from '@/components/dialogs/alert';
import { ENotificationGroups } from '@/definitions/notifications';
import { I18n } from '@/localisation/I18n';
import { engagement } from '@/platform/engagement';
import { notifications } from '@/platform/notifications';
import { useProfileStore } from '@/store/modules/userProfile';
import { useSettingsStore } from '@/store/modules/userSettings';
import { isAndroid, isIOS } from '@/utils/os';

async function registerForPush(): Promise<void> {
  if (isAndroid) await notifications.createChannel('CleverTap', ENotificationGroups.support);
  else await engagement.registerPushToken(await notifications.getPushToken());
}

/** The backend sends its campaigns to the id by which the service knows this installation. */
async function syncCleverTapId(userId: string): Promise<void> {
  if (!engagement.isOn || !userId) return;
  const session = currentSession();
  const cleverTapUserId = await engagement.getId();
  session.check();
  if (cleverTapUserId === useSettingsStore.getState().cleverTapUserId) return;
  updateUser({ notifications: { cleverTapUserId } }, { isUpkeep: true }).catch(() => undefined);
  useSettingsStore.setState({ cleverTapUserId });
}

export const cleverTapManager = {
  init(): void {
    const { id } = useProfileStore.getState();
    if (id) syncCleverTapId(id).catch(() => undefined);
    if (useSettingsStore.getState().supportNotifications) registerForPush().catch(() => undefined);
  },
  /** After every flow that brings tokens. */
  login(): void {
    const { id, email, birthDate, ...names } = useProfileStore.getState();
    if (!id) return;
    engagement
      .logIn({
        Name: getName(names, useSettingsStore.getState().locale ?? I18n.defaultLocale),
        Identity: id,
        Email: email,
        ...(birthDate && { DOB: new Date(birthDate) }),
      })
      .catch(() => undefined);
    // The service gives a member who logs in a moment to take her over.
    const session = currentSession();
    setTimeout(() => session.isCurrent && void syncCleverTapId(id).catch(() => undefined), 1000);
  },
  onPermissionsGranted: () => void registerForPush().catch(() => undefined),
  onPermissionsDenied: () => undefined,
  /** On iOS only the system's settings turn notifications on again. */
  async checkNotificationPermissions(): Promise<void> {
    if (!isIOS || (await notifications.isPermitted())) return;
    confirmPopup(
      () => void notifications.openNotificationSettings(),
      undefined,
      I18n.t('settings.notifications.iosActivationTitle'),
      I18n.t('settings.notifications.iosActivationMessage'),
      I18n.t('global.go'),
    );
  },
  setProfileProperties: (properties: Record<string, unknown>) => void engagement.setProfile(properties).catch(() => undefined),
};
