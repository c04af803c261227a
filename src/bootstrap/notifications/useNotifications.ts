import { alert } from '@/components/dialogs/alert';
import type { ENotificationNames } from '@/definitions/notifications';
import { I18n } from '@/localisation/I18n';
import { notifications } from '@/platform/notifications';
import { useInterfaceStore } from '@/store/modules/interface';
import { useSettingsStore } from '@/store/modules/userSettings';
import { logEvent } from '@/utils/analytics';
import {
  cancelNotification,
  checkAndroidAlarmPermission,
  checkNotificationPermissions,
  getCopyId,
  getLocalNotification,
  getNextWeekdayOccurrence,
  initNotificationsAndroid,
  type LocalNotificationDefinition,
} from '@/utils/localNotifications';
import { isAndroid, isAndroid31OrHigher } from '@/utils/os';

export interface ScheduleNotificationOptions {
  /** The first time it shows. */
  date: Date;
  repeatType?: 'daily' | 'weekly';
  /** For a weekly repeat: one copy for each of these days (0 is Monday). */
  repeatWeekdays?: number[];
  /** Takes the place of what the kind says. */
  notificationContent?: Partial<Omit<LocalNotificationDefinition, 'group'>>;
  shouldCancelPreviousNotification?: boolean;
  /** Asks the member when notifications aren't permitted yet. */
  shouldTriggerNativePrompt?: boolean;
  withErrorToast?: boolean;
  /** Shown once the notification is scheduled. */
  successMessage?: string;
  onSuccess?: () => void;
}

const flashToast = useInterfaceStore.getState().flashToast;
const enableAllNotifications = () => useSettingsStore.getState().enableAllNotifications();

export const openNotificationSettings = () => void notifications.openNotificationSettings().catch(() => undefined);
const openAlarmSettings = () =>
  isAndroid31OrHigher ? void notifications.openAlarmSettings().catch(() => undefined) : openNotificationSettings();

function tellThatTheyAreOff(): void {
  const message = I18n.t('settings.notifications.notificationsDisabledDescription');
  flashToast({ toastProps: { message, type: 'error', onPress: openNotificationSettings }, toastDuration: 8000 });
}

export function openAndroidAlarmPermissionModal(title: string, message: string): void {
  alert({
    title,
    message,
    buttons: [
      { text: I18n.t('settings.dailyReminders.alarmPermissions.cancel'), type: 'cancel' },
      { text: I18n.t('settings.dailyReminders.alarmPermissions.confirm'), onPress: openAlarmSettings },
    ],
  });
}

export function requestAndroidAlarmPermission(): void {
  if (checkAndroidAlarmPermission()) return;
  openAndroidAlarmPermissionModal(I18n.t('app.localNotificationRequestTitle'), I18n.t('app.localNotificationRequest'));
}

/** Asks for what is missing and tells her the way to it; true once the phone will show what is scheduled. */
export async function obtainNotificationPermissions(): Promise<boolean> {
  try {
    await checkNotificationPermissions(true);
  } catch {
    const message = I18n.t('app.notificationsBlocked');
    flashToast({ toastProps: { message, type: 'error', onPress: openNotificationSettings }, toastDuration: 5000 });
    return false;
  }
  requestAndroidAlarmPermission();
  return checkAndroidAlarmPermission();
}

/** For a switch that needs the phone's leave. */
export async function whenNotificationsAllowed(turnOn: () => void): Promise<void> {
  if (await obtainNotificationPermissions()) turnOn();
}

/** Asks the system; fails when the member refuses. */
export async function promptPermission(onGranted?: () => void): Promise<void> {
  if (!(await notifications.requestPermission())) {
    void logEvent('notifications_rejected');
    throw new Error('Notifications are not permitted.');
  }
  enableAllNotifications();
  void logEvent('notifications_granted');
  try {
    onGranted?.();
  } catch {
    // The member has said yes; what follows from it is the caller's own affair.
  }
}

async function isAllowed(prompt = false): Promise<boolean> {
  if (isAndroid) return checkAndroidAlarmPermission();
  return checkNotificationPermissions(prompt, enableAllNotifications).then(
    () => true,
    () => false,
  );
}

/** Answers whether the phone has really taken it. */
async function scheduleLocalNotification(
  { id, title, body, group, userInfo }: LocalNotificationDefinition,
  options: ScheduleNotificationOptions,
): Promise<boolean> {
  if (!(await isAllowed(options.shouldTriggerNativePrompt))) {
    if (isAndroid) console.warn('Schedule local notification: Alarm permission is disabled.');
    else if (options.withErrorToast) tellThatTheyAreOff();
    return false;
  }
  try {
    await notifications.schedule(
      { id: String(id), title, body, deeplink: userInfo.deeplink ?? '', channelId: group },
      { timestamp: options.date.getTime(), repeat: options.repeatType },
    );
    return true;
  } catch (error) {
    console.warn('Schedule local notification:', error);
    return false;
  }
}

/** Answers whether the phone has taken all of it. */
export async function scheduleNotification(name: ENotificationNames, options: ScheduleNotificationOptions): Promise<boolean> {
  const { date, repeatType, repeatWeekdays, successMessage, onSuccess } = options;
  if (options.shouldCancelPreviousNotification) await cancelNotification(name);
  const definition = { ...getLocalNotification(name), ...options.notificationContent };

  const copies =
    repeatType === 'weekly' && repeatWeekdays
      ? repeatWeekdays.map((weekday) => ({
          definition: { ...definition, id: getCopyId(definition.id, weekday + 1) },
          date: getNextWeekdayOccurrence(date, [weekday]) ?? date,
        }))
      : [{ definition, date }];
  const taken = await Promise.all(
    copies.map((copy) => scheduleLocalNotification(copy.definition, { ...options, date: copy.date })),
  );
  if (!taken.every(Boolean)) return false;
  if (successMessage && taken.length > 0) {
    // Android also takes what it may not show.
    if (await notifications.isPermitted()) {
      flashToast({ toastProps: { message: successMessage, type: 'info' }, toastDuration: 5000 });
    } else if (options.withErrorToast) tellThatTheyAreOff();
  }
  onSuccess?.();
  return true;
}

/** Scheduling for screens; the functions also work outside of them. */
export const useNotifications = () => ({ promptPermission, scheduleNotification, initNotificationsAndroid });
