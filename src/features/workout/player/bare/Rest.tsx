import { StyleSheet, Text, View } from 'react-native';

import { Button } from '../../../../components/buttons/Button';
import { withAlpha } from '../../../../components/theme/colorMath';
import colors from '../../../../components/theme/colors';
import { baseFont, titleFont } from '../../../../components/theme/fonts';
import { commonStyles } from '../../../../components/theme/styles/commonStyles';
import { useWorkoutStore } from '../../workoutSession';
import { I18n } from '../../../../localisation/I18n';
import { formatTimer } from '../../../../utils/durations';

export function Rest() {
  const { skipRest, increaseRestingTime, decreaseRestingTime } = useWorkoutStore.getState();
  const next = useWorkoutStore((state) => state.getExerciseOfNextSet()?.translations?.title);
  return (
    <View style={[commonStyles.absoluteFill, commonStyles.centerContent, styles.page]}>
      <Text style={styles.title}>{I18n.t('workoutV2.workout.rest')}</Text>
      <RestTime />
      <Text style={styles.next}>{next}</Text>
      <View style={styles.row}>
        <Button type="primaryOutlined" onPress={() => decreaseRestingTime(10_000)}>−10</Button>
        <Button onPress={skipRest}>{I18n.t('workoutV2.skipWarmupButtonLabel1')}</Button>
        <Button type="primaryOutlined" onPress={() => increaseRestingTime(15_000)}>+15</Button>
      </View>
    </View>
  );
}

function RestTime() {
  const text = useWorkoutStore((state) => formatTimer(Math.max(state.restingTimer, 0)));
  return (
    <Text testID="rest-time" style={styles.time}>
      {text}
    </Text>
  );
}

const styles = StyleSheet.create({
  page: { gap: 14, backgroundColor: withAlpha(colors.v2.pinkUltraLight, 0.96) },
  title: { fontFamily: titleFont.semibold, fontSize: 20, color: colors.v2.purple },
  time: { fontFamily: titleFont.bold, fontSize: 64, fontVariant: ['tabular-nums'], color: colors.v2.black3 },
  next: { fontFamily: baseFont.regular, fontSize: 15, color: colors.v2.black6 },
  row: { flexDirection: 'row', gap: 10, marginTop: 10 },
});
