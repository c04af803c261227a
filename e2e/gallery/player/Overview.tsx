import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { Button } from '../../../src/components/buttons/Button';
import { IconButton } from '../../../src/components/buttons/IconButton';
import { FadeInImage } from '../../../src/components/images/FadeInImage';
import { useModal } from '../../../src/components/modals/useModal';
import colors from '../../../src/components/theme/colors';
import { baseFont, titleFont } from '../../../src/components/theme/fonts';
import { SettingsModal } from '../../../src/features/workout/dialogs/settings/SettingsModal';
import { useWorkoutStart } from '../../../src/features/workout/start/useWorkoutStart';
import { useWorkoutStore } from '../../../src/features/workout/workoutSession';
import { I18n } from '../../../src/localisation/I18n';

export function Overview() {
  const { openModal } = useModal();
  const start = useWorkoutStart();
  const workout = useWorkoutStore((state) => state.workout);
  const isResumable = useWorkoutStore((state) => state.isResumable);

  const openSettings = () =>
    openModal({
      ModalComponent: SettingsModal,
      modalProps: { type: 'preview', isWorkoutResumable: isResumable, startWorkoutOver: () => void useWorkoutStore.getState().startWorkoutOver() },
      position: 'top',
      gestureEnabled: false,
    });

  return (
    <View style={styles.page}>
      <View style={styles.top}>
        <Text style={styles.title}>{workout?.translations.title}</Text>
        <IconButton
          testID="overview-settings"
          icon="settings"
          accessibilityLabel="Settings"
          color={colors.v2.purple}
          style={styles.settings}
          onPress={openSettings}
        />
      </View>
      <ScrollView contentContainerStyle={styles.list}>
        {workout?.circuits.flatMap(({ circuit }) =>
          circuit.circuitExercises.map(({ id, exercise, type, sets }) => (
            <View key={`${circuit.id}.${id}`} style={styles.exercise}>
              <FadeInImage source={exercise.image && { uri: exercise.image.url }} style={styles.picture} />
              <View style={styles.texts}>
                <Text style={styles.name}>{exercise.translations?.title}</Text>
                <Text style={styles.sets}>
                  {sets.map(({ reps }) => (type === 'TIME' ? `${reps}″` : reps)).join(' · ')}
                </Text>
              </View>
            </View>
          )),
        )}
      </ScrollView>
      <Button onPress={start} containerStyle={styles.start}>
        {I18n.t(isResumable ? 'workout.resumeShort' : 'homepage.weekSlider.startWorkout')}
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: 24, paddingHorizontal: 20 },
  top: { flexDirection: 'row', alignItems: 'center', marginBottom: 18 },
  title: { flex: 1, fontFamily: titleFont.bold, fontSize: 26, color: colors.v2.black3 },
  settings: { padding: 10, borderRadius: 22, backgroundColor: colors.white },
  list: { gap: 10, paddingBottom: 100 },
  exercise: { flexDirection: 'row', alignItems: 'center', gap: 14, padding: 10, borderRadius: 20, backgroundColor: colors.white },
  picture: { width: 64, height: 64, borderRadius: 14, overflow: 'hidden' },
  texts: { flex: 1 },
  name: { fontFamily: titleFont.semibold, fontSize: 15, color: colors.v2.black3 },
  sets: { marginTop: 4, fontFamily: baseFont.regular, fontSize: 13, color: colors.v2.black6 },
  start: { position: 'absolute', right: 60, bottom: 24, left: 60 },
});
