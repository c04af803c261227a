import { useFindCoachingNotesNotificationSummaryQuery } from '@/definitions/graphql/generated';
import { useCoachingClient } from './useCoachingClient';
import { hasUnreadFeedback } from './weeklyTasks/tasks/exerciseFormTask';

/** Unread answers of her coach to the tasks of earlier weeks. */
export function useHistoryTabNotificationsLoader() {
  const latestId = useCoachingClient((client) => client.latestPublishedCoachingNote?.id);
  const { data, isLoading } = useFindCoachingNotesNotificationSummaryQuery({ params: { limit: 100, offset: 0 } });
  const totalNotifications = (data?.publishedCoachingNotes.notes ?? [])
    .filter(({ id }) => id !== latestId)
    .flatMap(({ exerciseFormTasks }) => exerciseFormTasks ?? [])
    .filter(hasUnreadFeedback).length;
  return { historyTabWithNotification: totalNotifications > 0, totalNotifications, isLoading };
}
