import { StyleSheet, View } from 'react-native';

import { isTablet } from '../../../components/theme/metrics';
import { WorkoutsList } from '../../workout/WorkoutsList';
import { useDiscoverCategories } from './useDiscoverCategories';

/** The second page of the explore screen: rows of workouts picked by hand. */
export function Discover() {
  const { fixedCategories, categories } = useDiscoverCategories();
  return (
    <View style={styles.page}>
      {[...fixedCategories, ...categories].map(({ slug, refetch, workoutsList, ...list }) => (
        <WorkoutsList key={slug} {...list} onRetry={refetch} workoutList={workoutsList} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: 50, paddingTop: isTablet ? 50 : 18 },
});
