import { I18n } from '@/localisation/I18n';
import type { DailyReminderType } from '@/utils/reminders';

type TimeOfDayName = 'Morning' | 'Afternoon' | 'Night';

export function getTimeOfDay(hour: number): TimeOfDayName {
  if (hour >= 5 && hour < 12) return 'Morning';
  return hour >= 12 && hour < 18 ? 'Afternoon' : 'Night';
}

interface DailyReminderContent {
  bodies: Record<TimeOfDayName, () => string>;
  /** Returns the deep link. `firstTime` is when the reminder is first shown. On later days, `getPressedLink` updates the date. */
  deeplink: (firstTime: Date) => string;
}

const { t } = I18n;

export const DAILY_REMINDER_CONTENT: Record<DailyReminderType, DailyReminderContent> = {
  dailyCheckInReminder: {
    bodies: {
      Morning: () => `🌞 ${t('settings.notificationsGroup.dailyCheckin.morning')} 💪`,
      Afternoon: () => `🌼 ${t('settings.notificationsGroup.dailyCheckin.afternoon')} `,
      Night: () => `🌙 ${t('settings.notificationsGroup.dailyCheckin.night')}  ✨`,
    },
    deeplink: (firstTime) => `veza://dailyCheckIn?date=${firstTime.toISOString()}`,
  },
  foodJournalReminder: {
    bodies: {
      Morning: () => `🍳 ${t('settings.notificationsGroup.foodJournal.morning')}`,
      Afternoon: () => `🍽️ ${t('settings.notificationsGroup.foodJournal.afternoon')}`,
      Night: () => `🍲 ${t('settings.notificationsGroup.foodJournal.night')} ~`,
    },
    deeplink: (firstTime) => `veza://foodJournal?form=true&date=${firstTime.toISOString()}`,
  },
  waterIntakeReminder: {
    bodies: {
      Morning: () => `💧 ${t('settings.notificationsGroup.waterIntake.morning')}`,
      Afternoon: () => `🌊 ${t('settings.notificationsGroup.waterIntake.afternoon')}`,
      Night: () => `🌙 ${t('settings.notificationsGroup.waterIntake.night')} 💧`,
    },
    deeplink: () => `veza://waterIntake?date=${new Date().toISOString()}`,
  },
};
