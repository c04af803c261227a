import { StyleSheet, View } from 'react-native';

import { Button } from '../../../../components/buttons/Button';
import { Text } from '../../../../components/text/Text';
import { withAlpha } from '../../../../components/theme/colorMath';
import colors from '../../../../components/theme/colors';
import { commonStyles } from '../../../../components/theme/styles/commonStyles';
import { useWorkoutStore } from '../../workoutSession';
import { I18n } from '../../../../localisation/I18n';
import { formatTimer } from '../../../../utils/durations';

export function Rest() {
  const { skipRest, increaseRestingTime, decreaseRestingTime } = useWorkoutStore.getState();
  const next = useWorkoutStore((state) => state.getExerciseOfNextSet()?.translations?.title);
  return (
    <View style={[commonStyles.absoluteFill, commonStyles.centerContent, styles.page]}>
      <Text look="title" weight="semibold" color={colors.v2.purple}>
        {I18n.t('workoutV2.workout.rest')}
      </Text>
      <RestTime />
      <Text look="lead" color={colors.v2.black6}>
        {next}
      </Text>
      <View style={styles.row}>
        <Button type="primaryOutlined" onPress={() => decreaseRestingTime(10_000)}>
          −10
        </Button>
        <Button onPress={skipRest}>{I18n.t('workoutV2.skipWarmupButtonLabel1')}</Button>
        <Button type="primaryOutlined" onPress={() => increaseRestingTime(15_000)}>
          +15
        </Button>
      </View>
    </View>
  );
}

function RestTime() {
  const text = useWorkoutStore((state) => formatTimer(Math.max(state.restingTimer, 0)));
  return (
    <Text look="hero" size={64} testID="rest-time" style={styles.time}>
      {text}
    </Text>
  );
}

const styles = StyleSheet.create({
  page: { gap: 14, backgroundColor: withAlpha(colors.v2.pinkUltraLight, 0.96) },
  time: { fontVariant: ['tabular-nums'] },
  row: { flexDirection: 'row', gap: 10, marginTop: 10 },
});
