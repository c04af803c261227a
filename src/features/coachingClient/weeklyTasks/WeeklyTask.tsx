import { StyleSheet, View } from 'react-native';

import { Fetched } from '@/components/fetched/Fetched';
import { SpinningLoader } from '@/components/loaders/SpinningLoader';
import { Screen } from '@/components/screen/Screen';
import { Pages, usePages } from '@/components/tabBars/Pages';
import { useFindLatestPublishedCoachingNoteFullQuery } from '@/definitions/graphql/generated';
import { useHistoryTabNotificationsLoader } from '../useHistoryTabNotificationsLoader';
import { CurrentTab } from './CurrentTab';
import { HistoryTab } from './history/HistoryTab';
import { hasUnreadFeedback } from './tasks/exerciseFormTask';
import { WEEKLY_TASK_HEADER_HEIGHT, WeeklyTaskHeader } from './WeeklyTaskHeader';

/** The coach's words and exercise tasks: the latest week's in one tab, those of earlier weeks in the other. */
export function WeeklyTask() {
  const query = useFindLatestPublishedCoachingNoteFullQuery();
  const { index, offset, showPage } = usePages();
  const { historyTabWithNotification } = useHistoryTabNotificationsLoader();
  const currentTasks = query.data?.latestPublishedCoachingNote?.exerciseFormTasks ?? [];
  return (
    <Screen
      scroll={false}
      top={WEEKLY_TASK_HEADER_HEIGHT + 24}
      statusBar="light"
      header={
        <WeeklyTaskHeader
          activeTab={index}
          onPressTab={showPage}
          horizontalPositionValue={offset}
          currentTabWithNotification={currentTasks.some(hasUnreadFeedback)}
          historyTabWithNotification={historyTabWithNotification}
        />
      }
    >
      <View style={styles.pages}>
        <Pages index={index} offset={offset}>
          <Fetched query={query} loader={<SpinningLoader />}>
            {({ latestPublishedCoachingNote }) => (
              <CurrentTab coachingNote={latestPublishedCoachingNote} isActive={index === 0} />
            )}
          </Fetched>
          <HistoryTab isActive={index === 1} />
        </Pages>
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({ pages: { flex: 1, backgroundColor: '#F5F3FF' } });
