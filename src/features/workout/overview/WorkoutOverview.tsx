import { StyleSheet, View } from 'react-native';

import { OnboardingButton } from '../../../components/buttons/OnboardingButton';
import { FadeInImage } from '../../../components/images/FadeInImage';
import { Screen } from '../../../components/screen/Screen';
import { Text } from '../../../components/text/Text';
import colors from '../../../components/theme/colors';
import { I18n } from '../../../localisation/I18n';
import type { WorkoutListItem } from '../screen/workoutList';
import { useWorkoutStore } from '../workoutSession';

interface Props {
  handleStart: () => void;
  flatListItems: WorkoutListItem[];
  /** The workout offers one, whether or not it is switched on. */
  hasWarmup: boolean;
}

/** What awaits her, before she starts. */
export function WorkoutOverview({ handleStart, flatListItems }: Props) {
  const title = useWorkoutStore((state) => state.workout?.translations.title);
  const isResumable = useWorkoutStore((state) => state.isResumable);
  return (
    <Screen footer={<OnboardingButton text={I18n.t(isResumable ? 'workout.resume' : 'workout.start')} onPress={handleStart} />}>
      <Text look="title" style={styles.title}>
        {title}
      </Text>
      {flatListItems.map((item) =>
        item.type === 'circuitExercise' ? (
          <View key={`${item.circuitId}.${item.circuitExercise.id}`} style={styles.exercise}>
            <FadeInImage source={item.circuitExercise.exercise.image && { uri: item.circuitExercise.exercise.image.url }} style={styles.picture} />
            <Text look="cardTitle" style={styles.name}>
              {item.circuitExercise.exercise.translations.title}
            </Text>
          </View>
        ) : null,
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  title: { marginTop: 60, marginBottom: 20 },
  exercise: { flexDirection: 'row', alignItems: 'center', gap: 14, marginBottom: 10, padding: 10, borderRadius: 20, backgroundColor: colors.white },
  picture: { width: 64, height: 64, borderRadius: 14, overflow: 'hidden' },
  name: { flex: 1 },
});
