import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/text/Text';
import { withAlpha } from '@/components/theme/colorMath';
import colors from '@/components/theme/colors';
import { commonStyles } from '@/components/theme/styles/commonStyles';
import { CircuitExerciseType } from '@/definitions/graphql/generated';
import { getFormattedDurationForWorkoutTimers } from '@/utils/durations';
import { getRecordedReps } from '../../completion/completionSummary';
import { getSetName } from '../../workoutLabels';

export const INPUT_CONTAINER_WIDTH = 60;
export const INPUT_CONTAINER_MARGIN = 17;
export const DOT_SIZE = 5;

interface Props {
  setIndex: number;
  exerciseType: CircuitExerciseType;
  isLast: boolean;
  /** In the member's unit. */
  weight: number;
  scored?: number | null;
}

export function HistorySet({ setIndex, exerciseType, isLast, weight, scored }: Props) {
  const isTimed = exerciseType === CircuitExerciseType.Time;
  return (
    <View style={[styles.row, !isLast && styles.line]}>
      <Text look="label" color={colors.v2.purpleDark} numberOfLines={1} style={styles.label}>
        {getSetName(setIndex)}
      </Text>
      <Cell>{isTimed && scored ? getFormattedDurationForWorkoutTimers(scored) : getRecordedReps(scored)}</Cell>
      <View style={styles.dot} />
      <Cell>{weight > 0 ? String(weight) : '-'}</Cell>
    </View>
  );
}

function Cell({ children }: { children: string }) {
  return (
    <View style={styles.cell}>
      <Text look="lead" size={17} color={colors.v2.black2} align="center">
        {children}
      </Text>
    </View>
  );
}

const TINT = withAlpha(colors.v2.purpleDark, 0.1);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: 8 },
  line: { borderBottomWidth: 1, borderBottomColor: TINT },
  label: { flex: 1 },
  cell: {
    width: INPUT_CONTAINER_WIDTH,
    height: 40,
    marginHorizontal: INPUT_CONTAINER_MARGIN,
    borderRadius: 10,
    backgroundColor: TINT,
    ...commonStyles.centerContent,
  },
  dot: { width: DOT_SIZE, height: DOT_SIZE, borderRadius: DOT_SIZE / 2, backgroundColor: colors.violetDark },
});
