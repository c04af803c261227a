import { ENotificationGroups, ENotificationIds, ENotificationNames } from '@/definitions/notifications';
import { I18n } from '@/localisation/I18n';
import { getBuildSetting } from '@/platform/buildSettings';
import { notifications, type PhoneNotification } from '@/platform/notifications';
import { captureException } from './analytics';
import { isAndroid } from './os';
import { DAILY_REMINDERS, isDailyReminder, isMeasurementReminder } from './reminders';

export interface LocalNotificationDefinition {
  id: number;
  title?: string;
  body?: string;
  group: ENotificationGroups;
  userInfo: { deeplink?: string };
}

const COPIES_PER_ID = 100;

/** A quick workout of the catalogue, offered to a member who hasn't trained for a while. */
const comeBackWorkout = (setting: string, id: string) => `veza://workouts/${getBuildSetting(setting) ?? id}`;

/** Built when a notification is scheduled, so that its texts are in the app's present language. */
export function getLocalNotification(name: ENotificationNames): LocalNotificationDefinition {
  const define = (group: ENotificationGroups, title?: string, body?: string, deeplink?: string) => ({
    id: ENotificationIds[name],
    title,
    body,
    group,
    userInfo: { deeplink },
  });
  const { t } = I18n;
  switch (name) {
    case 'restEnd':
      return define('training', t('notifications.rest.title'), t('notifications.rest.body'));
    case 'setEnd':
      return define('training', t('notifications.timedSet.title'), t('notifications.timedSet.body'));
    case 'fourDaysWithNoWorkout':
      return define(
        'training',
        t('notifications.fourDaysInactivity.title'),
        t('notifications.fourDaysInactivity.body'),
        comeBackWorkout('FOUR_DAYS_WORKOUT_ID', 'ten-minute-core'),
      );
    case 'unfinishedWorkout':
      return define('training', t('notifications.workoutNotFinished.title'), t('notifications.workoutNotFinished.body'));
    case 'scheduledWorkout':
      return define('training', t('notifications.scheduledWorkout.title'), t('notifications.scheduledWorkout.body'));
    case 'sevenDaysInactivity':
      return define(
        'training',
        t('notifications.sevenDaysInactivity.title'),
        t('notifications.sevenDaysInactivity.body'),
        comeBackWorkout('SEVEN_DAYS_WORKOUT_ID', 'first-steps-back'),
      );
    case 'challengeStarts':
      return define('general', t('notifications.challengeStarts.title'));
    case 'measurementTrackerReminder':
      return define(
        'tracking',
        t('notifications.measurementTracking.title'),
        t('notifications.measurementTracking.description'),
        'veza://addMeasurementEntry',
      );
    default:
      // The daily reminders bring their own texts, which go with the time of day.
      return define('reminders');
  }
}

/** The id of a copy: a daily reminder's time slot, or a weekly notification's weekday + 1. */
export const getCopyId = (id: number, copy: number) => id * COPIES_PER_ID + copy;

/** A reminder repeats with the link of its first time: a press opens the day on which it was delivered. */
export function getPressedLink({ id, deeplink, deliveredAt }: PhoneNotification): string | undefined {
  const isReminder = DAILY_REMINDERS.some((name) => Math.floor(Number(id) / COPIES_PER_ID) === ENotificationIds[name]);
  if (!isReminder || !deliveredAt) return deeplink;
  return deeplink?.replace(/\bdate=[^&]*/, `date=${new Date(deliveredAt).toISOString()}`);
}

function getAllIds(name: ENotificationNames): number[] {
  const id = ENotificationIds[name];
  if (isDailyReminder(name)) return [0, 1, 2].map((slot) => getCopyId(id, slot));
  if (isMeasurementReminder(name)) return [id, ...[1, 2, 3, 4, 5, 6, 7].map((day) => getCopyId(id, day))];
  return [id];
}

/** Takes back one kind of notification, with all its copies. */
export async function cancelNotification(name: ENotificationNames): Promise<void> {
  await Promise.all(getAllIds(name).map((id) => notifications.cancel(String(id))));
}

export async function cancelAllScheduledNotifications(): Promise<void> {
  await Promise.all(Object.values(ENotificationNames).map(cancelNotification));
}

/** They wait for their one time with texts that say nothing but their kind; the repeated ones are created anew at each start. */
const FIXED = ['fourDaysWithNoWorkout', 'unfinishedWorkout', 'scheduledWorkout'] as const;

/** After a change of language: what was scheduled before it comes in the new one. */
export async function translateScheduledNotifications(): Promise<void> {
  const scheduled = await notifications.listScheduled();
  await Promise.all(
    FIXED.map(async (name) => {
      const { id, title, body, group } = getLocalNotification(name);
      const waiting = scheduled.find(({ notification }) => notification.id === String(id));
      const timestamp = waiting?.trigger.timestamp;
      if (!timestamp || waiting.notification.title === title) return;
      await notifications.schedule({ ...waiting.notification, title, body, channelId: group }, { timestamp });
    }),
  );
}

export const getScheduledLocalNotifications = () => notifications.listScheduled();

export async function willRing(name: ENotificationNames): Promise<boolean> {
  const ids = getAllIds(name).map(String);
  return (await notifications.listScheduled()).some(({ notification }) => ids.includes(notification.id));
}

/** The earliest moment ahead at this time of day on one of the weekdays (0 is Monday). */
export function getNextWeekdayOccurrence(time: Date, weekdays: readonly number[]): Date | null {
  const now = new Date();
  const candidates = weekdays.map((weekday) => {
    const date = new Date(now);
    date.setDate(now.getDate() + ((((weekday + 1) % 7) - now.getDay() + 7) % 7));
    date.setHours(time.getHours(), time.getMinutes(), 0, 0);
    if (date <= now) date.setDate(date.getDate() + 7);
    return date;
  });
  return candidates.reduce<Date | null>((first, date) => (first && first <= date ? first : date), null);
}

export const checkAndroidAlarmPermission = () => !isAndroid || notifications.canScheduleExactAlarms();

/** When the phone doesn't tell, she isn't notified: that is reported, with `location` in short kebab case. */
export async function areNotificationsPermitted(location: string): Promise<boolean> {
  try {
    return await notifications.isPermitted();
  } catch (error) {
    captureException(error, location);
    return false;
  }
}

/** Fails when the member doesn't let the app notify her. */
export async function checkNotificationPermissions(prompt = false, onGranted?: () => void): Promise<void> {
  if (await notifications.isPermitted()) return;
  if (!prompt || !(await notifications.requestPermission())) throw new Error('Notifications are not permitted.');
  onGranted?.();
}

export async function initNotificationsAndroid(): Promise<void> {
  await Promise.all(Object.values(ENotificationGroups).map((group) => notifications.createChannel(group, group)));
}
