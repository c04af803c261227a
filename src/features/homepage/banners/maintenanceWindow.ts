import { differenceInHours } from 'date-fns/differenceInHours';
import { format } from 'date-fns/format';
import { enUS } from 'date-fns/locale/en-US';

import { keyValueStorage } from '@/platform/keyValueStorage';
import { number, read, whole } from '@/platform/schema';
import { now } from '@/utils/clock';
import { localizedFormat } from '@/utils/date';
import { getRemoteConfigValue, refreshConfig } from '@/utils/remoteConfig';

export interface MaintenanceWindow {
  start: Date;
  hours: number;
}

/** So long before the start there is time enough to be reminded later. */
const CLOSABLE_HOURS = 36;
const EARLY_HOURS = 72;
const MS_IN_HOUR = 3_600_000;

const announced = whole({ startDate: number, duration: number });

// The keys belong to one window: a new start is told anew.
const dismissedKey = ({ start }: MaintenanceWindow) => `schedule-maintenance-dismissed-${start.toISOString()}`;
const noReminderKey = ({ start }: MaintenanceWindow) => `schedule-maintenance-dismissed-no-reminder-${start.toISOString()}`;
const isSet = async (key: string) => (await keyValueStorage.getItem(key)) === 'true';

/**
 * What is to be shown of the announced maintenance; "unchanged" when nothing is announced. `isFirst`: the home screen
 * has just been made. Fails where the announcement or the device can't be read.
 */
export async function getScheduleMaintenanceValue(isFirst: boolean) {
  await refreshConfig();
  const text = getRemoteConfigValue('scheduled_maintenance').asString();
  if (!text) return 'unchanged';
  const window = read(announced, JSON.parse(text));
  if (!window) return null;
  const maintenance = { start: new Date(window.startDate * 1000), hours: window.duration };
  // Closed with "remind me" it comes back with the next start of the app.
  const isDismissed = await isSet(dismissedKey(maintenance));
  const isHidden = isDismissed && (!isFirst || (await isSet(noReminderKey(maintenance))));
  return {
    ...maintenance,
    isShown: !isHidden && maintenance.start.getTime() + maintenance.hours * MS_IN_HOUR > now(),
    isClosable: differenceInHours(maintenance.start, now()) > CLOSABLE_HOURS,
  };
}

export async function dismissMaintenance(window: MaintenanceWindow, { remind }: { remind: boolean }): Promise<void> {
  await keyValueStorage.setItem(dismissedKey(window), 'true');
  if (!remind) await keyValueStorage.setItem(noReminderKey(window), 'true');
}

export const isEarly = ({ start }: MaintenanceWindow, time: number) => differenceInHours(start, time) > EARLY_HOURS;

/** The values of the text that names the start; English has the month within the day. */
export function getStartTexts(start: Date, isChinese: boolean) {
  // Chinese texts write the hour as English does.
  const time = (pattern: string) => format(start, pattern, { locale: enUS });
  return isChinese
    ? { month: localizedFormat(start, 'M'), day: localizedFormat(start, 'd'), time: time("h:mm aaaaa'm'") }
    : { month: '', day: localizedFormat(start, 'MMMM dd'), time: time("h aaaaa'm'") };
}
