import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { scaleIntoView } from '../../../components/animations/intoView';
import { FetchError } from '../../../components/fetched/FetchError';
import { SpinningLoader } from '../../../components/loaders/SpinningLoader';
import { Screen } from '../../../components/screen/Screen';
import { Pages, usePages } from '../../../components/tabBars/Pages';
import { viewportHeight } from '../../../components/theme/metrics';
import { useFindLatestPublishedCoachingNoteFullQuery } from '../../../definitions/graphql/generated';
import { useHistoryTabNotificationsLoader } from '../useHistoryTabNotificationsLoader';
import { CurrentTab } from './CurrentTab';
import { HistoryTab } from './history/HistoryTab';
import { hasUnreadFeedback, type CoachingNote } from './tasks/exerciseFormTask';
import { WEEKLY_TASK_HEADER_HEIGHT, WeeklyTaskHeader } from './WeeklyTaskHeader';

/** What her coach wrote and asked for this week, and in the weeks before. */
export function WeeklyTask() {
  const query = useFindLatestPublishedCoachingNoteFullQuery();
  if (query.data) return <WeeklyTaskPager coachingNote={query.data.latestPublishedCoachingNote} />;
  return (
    <Screen top={viewportHeight / 2 - 200}>
      <Animated.View style={scaleIntoView({ delay: 500 })}>
        {query.isError ? <FetchError query={query} /> : <SpinningLoader />}
      </Animated.View>
    </Screen>
  );
}

function WeeklyTaskPager({ coachingNote }: { coachingNote: CoachingNote | null }) {
  const { index, offset, showPage } = usePages();
  const { historyTabWithNotification } = useHistoryTabNotificationsLoader();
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
          currentTabWithNotification={Boolean(coachingNote?.exerciseFormTasks.some(hasUnreadFeedback))}
          historyTabWithNotification={historyTabWithNotification}
        />
      }
    >
      <View style={styles.pages}>
        <Pages index={index} offset={offset}>
          <CurrentTab coachingNote={coachingNote} isActive={index === 0} />
          <HistoryTab isActive={index === 1} />
        </Pages>
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({ pages: { flex: 1, backgroundColor: '#F5F3FF' } });
