import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/text/Text';
import { CONTAINER_SIZES, isXLWidth, viewportWidth } from '@/components/theme/metrics';
import { useInfiniteGetExploreCategoryWorkoutsQuery } from '@/definitions/graphql/generated';
import { WorkoutsList } from '@/features/workout/WorkoutsList';

interface Props {
  workoutIds: string[];
  workoutsListTitle?: string;
}

/** The workouts that an article recommends. */
export function ArticleWorkouts({ workoutIds, workoutsListTitle }: Props) {
  const { data, isLoading, isError, refetch } = useInfiniteGetExploreCategoryWorkoutsQuery({
    limit: workoutIds.length,
    filters: { ids: workoutIds },
  });
  return (
    <View style={styles.block}>
      {workoutsListTitle ? (
        <Text look="title" accessibilityRole="header" style={styles.title}>
          {workoutsListTitle}
        </Text>
      ) : null}
      <WorkoutsList
        workoutList={data?.pages[0]?.workouts.data ?? []}
        isLoading={isLoading}
        isError={isError}
        onRetry={refetch}
        style={styles.clear}
        scrollViewStyles={styles.row}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { width: '100%', marginTop: 40 },
  title: { width: '100%', maxWidth: CONTAINER_SIZES.L, alignSelf: 'center', paddingHorizontal: isXLWidth ? 0 : 20 },
  clear: { backgroundColor: 'transparent' },
  row: isXLWidth ? { paddingHorizontal: (viewportWidth - CONTAINER_SIZES.L) / 2 - 20 } : {},
});
