import { alert } from '@/components/dialogs/alert';
import type { ScheduledNotification } from '@/platform/notifications';
import { getScheduledLocalNotifications } from '@/utils/localNotifications';

export const NO_NOTIFICATIONS = 'No notifications have been scheduled.';

// For developers and support staff: these texts are not translated.
export function formatNotificationDetails({ notification, trigger }: ScheduledNotification, index: number): string {
  const { title, body, deeplink } = notification;
  const lines = [
    `${index + 1}. Title: ${title || '[No Title]'}`,
    ...(body ? [`   Body: ${body}`] : []),
    '   Deeplink:',
    deeplink || ' No deeplink',
    trigger.timestamp ? `   Trigger: ${new Date(trigger.timestamp).toLocaleString()}` : 'Trigger: Immediate/Unknown',
    ' ',
  ];
  return lines.map((line) => `${line}\n`).join('');
}

export async function printPendingNotifications(): Promise<void> {
  const pending = await getScheduledLocalNotifications();
  const byTime = [...pending].sort((a, b) => (a.trigger.timestamp ?? Infinity) - (b.trigger.timestamp ?? Infinity) || 0);
  const message =
    pending.length === 0
      ? NO_NOTIFICATIONS
      : `Found ${pending.length} pending notification(s):\n\n${byTime.map(formatNotificationDetails).join('')}`;
  alert({ title: 'Pending Notifications', message });
}
