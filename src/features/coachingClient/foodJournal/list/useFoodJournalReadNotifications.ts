import { useIsFocused } from '@react-navigation/native';
import { isSameDay } from 'date-fns/isSameDay';
import { useEffect, useEffectEvent } from 'react';

import { notificationsMarkAsRead } from '@/api/notifications';
import type { DayWithNotifications, ListedFoodJournal } from './useFoodJournalListLoader';

interface Shown {
  date: Date;
  foodJournals?: ListedFoodJournal[];
  notificationsForWeek?: DayWithNotifications[];
  /** She has left a day that had something unread. */
  onRead: () => void;
}

/** What her coach wrote about a day is read once its entries show. The day keeps its dot until she leaves it. */
export function useFoodJournalReadNotifications({ date, foodJournals, notificationsForWeek, onRead }: Shown) {
  const isUnread = (day: Date) => Boolean(notificationsForWeek?.some((unread) => isSameDay(unread.date, day)));

  // Either can come first: the entries, or the news of what is unread. It isn't read beneath another screen.
  const isNew = isUnread(date);
  const isFocused = useIsFocused();
  useEffect(() => {
    // An answer that came after this list stays unread.
    const answered = foodJournals?.filter(({ coachFeedback }) => coachFeedback) ?? [];
    if (!isNew || !isFocused || answered.length === 0) return;
    // The dot stays after a failure, and the next visit tries again.
    notificationsMarkAsRead(answered.map(({ id }) => id)).catch(() => undefined);
  }, [foodJournals, isNew, isFocused]);

  const leave = useEffectEvent((day: Date) => {
    if (isUnread(day)) onRead();
  });
  useEffect(() => (isFocused ? () => leave(date) : undefined), [isFocused, date]);
}
