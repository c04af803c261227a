import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/text/Text';
import { withAlpha } from '@/components/theme/colorMath';
import colors from '@/components/theme/colors';
import { isMWidth } from '@/components/theme/metrics';
import type { CircuitExercise } from '../../workoutSession';
import { getTarget } from '../setSummary';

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
