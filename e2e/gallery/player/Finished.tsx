import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Button } from '../../../src/components/buttons/Button';
import colors from '../../../src/components/theme/colors';
import { baseFont, titleFont } from '../../../src/components/theme/fonts';
import { commonStyles } from '../../../src/components/theme/styles/commonStyles';
import { getRandomWorkoutCompleteEncouragementSound } from '../../../src/features/workout/sound/sounds';
import { useSound } from '../../../src/features/workout/sound/useSound';
import { useWorkoutStore } from '../../../src/features/workout/workoutSession';
import { formatTimer } from '../../../src/utils/durations';

export function Finished({ onAgain }: { onAgain: () => void }) {
  const timer = useWorkoutStore((state) => state.timer);
  const repetitions = useWorkoutStore((state) => state.getTotalRepsOfCompletedSets());
  const historyId = useWorkoutStore((state) => state.workoutHistoryId);
  const [encouragement] = useState(getRandomWorkoutCompleteEncouragementSound);
  useSound(encouragement, { initialStatus: { shouldPlay: true } });
  // The completion screen takes the record away.
  useEffect(() => void useWorkoutStore.getState().ongoingWorkoutManager?.empty(), []);

  return (
    <View style={[styles.page, commonStyles.centerContent]}>
      <Text style={styles.title}>Workout complete</Text>
      <Text style={styles.figures}>
        {formatTimer(timer)} · {repetitions}×
      </Text>
      <Text style={styles.note}>{historyId ? 'Recorded.' : 'Waits for a connection.'}</Text>
      <Button onPress={onAgain}>Again</Button>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, gap: 14 },
  title: { fontFamily: titleFont.bold, fontSize: 26, color: colors.v2.black3 },
  figures: { fontFamily: titleFont.semibold, fontSize: 20, color: colors.v2.purple },
  note: { fontFamily: baseFont.regular, fontSize: 15, color: colors.v2.black6 },
});
