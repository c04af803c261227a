import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/text/Text';
import { withAlpha } from '@/components/theme/colorMath';
import colors from '@/components/theme/colors';
import { isMWidth } from '@/components/theme/metrics';
import { CircuitExerciseType } from '@/definitions/graphql/generated';
import { I18n } from '@/localisation/I18n';
import type { CircuitExercise } from '../../workoutSession';
import { isExerciseToFailure } from '../setSummary';
import { checkIfDisplayInMinutes, formatRange, overlyComplexFunctionToDisplayTimeExerciseDurations } from '../timeTargets';

/** "8-12" and "reps"; nothing when the first set has no target. */
export function getTarget({ type, sets }: Pick<CircuitExercise, 'type' | 'sets'>): { figure: string; unit?: string } | null {
  const first = sets[0]?.reps;
  if (!first) return null;
  if (isExerciseToFailure({ sets })) return { figure: I18n.t('workoutV2.toFailureLabel') };

  const targets = sets.map(({ reps }) => reps || 0);
  const [targetMin, targetMax] = [Math.min(...targets), Math.max(...targets)];
  if (type !== CircuitExerciseType.Time) {
    return { figure: formatRange(targetMin, targetMax), unit: I18n.t(first > 1 ? 'workout.reps2' : 'workout.rep') };
  }
  const isInMinutes = checkIfDisplayInMinutes(targetMin);
  return {
    figure: overlyComplexFunctionToDisplayTimeExerciseDurations({ targetMin, targetMax }),
    unit: I18n.t(isInMinutes ? 'global.duration.minuteAbbreviated' : 'global.duration.secondAbbreviated'),
  };
}

export function ExerciseTarget({ circuitExercise, color }: { circuitExercise: CircuitExercise; color: string }) {
  const target = getTarget(circuitExercise);
  if (!target) return null;
  return (
    <View style={styles.block}>
      <Text look="heading" size={23} color={color} align="center">
        {target.figure}
      </Text>
      {target.unit ? (
        <Text look="label" weight="regular" color={color} align="center">
          {target.unit}
        </Text>
      ) : null}
      <View style={styles.divider} />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { height: 80, justifyContent: 'center', paddingHorizontal: isMWidth ? 15 : 8 },
  divider: {
    position: 'absolute',
    top: 21,
    right: 0,
    width: 1,
    height: 38,
    backgroundColor: withAlpha(colors.v2.black2, 0.2),
  },
});
