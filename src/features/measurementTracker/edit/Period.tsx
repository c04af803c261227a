import { useWatch } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { scaleIntoView } from '@/components/animations/intoView';
import { Checkbox } from '@/components/buttons/Checkbox';
import { Gradient } from '@/components/decoration/Gradient';
import { Text } from '@/components/text/Text';
import colors from '@/components/theme/colors';
import { I18n } from '@/localisation/I18n';
import { PeriodDrop } from '../PeriodDrop';
import { useMeasurementTrackerEdit } from './MeasurementTrackerEditProvider';

const BAR = ['#A893FF', '#FBAAF3'];

export function Period() {
  const { methods, isEditEnabled } = useMeasurementTrackerEdit();
  const period = useWatch({ control: methods.control, name: 'period' });
  return (
    <Animated.View style={[styles.box, scaleIntoView({ delay: 540 })]}>
      <View style={styles.bar}>
        <Gradient colors={BAR} />
      </View>
      <View style={styles.texts}>
        <View style={styles.title}>
          <Text look="subtitle" size={15} weight="bold" style={styles.titleText}>
            {I18n.t('measurementTracker.edit.periodTitle')}
          </Text>
          <PeriodDrop />
        </View>
        <Text look="note" color={colors.v2.black4}>
          {I18n.t('measurementTracker.edit.periodDescription')}
        </Text>
        <Checkbox
          checked={Boolean(period)}
          disabled={!isEditEnabled}
          onPress={(checked) => methods.setValue('period', checked, { shouldDirty: true })}
          label={
            <Text look="body" weight="semibold">
              {I18n.t('measurementTracker.edit.periodLabel')}
            </Text>
          }
          style={[styles.checkbox, isEditEnabled && styles.enabled]}
        />
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  box: { flexDirection: 'row', gap: 16, marginTop: 28, paddingHorizontal: 30 },
  bar: { width: 4, overflow: 'hidden', borderRadius: 2 },
  texts: { flex: 1, gap: 6 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  titleText: { flexShrink: 1, textTransform: 'capitalize' },
  checkbox: { borderColor: colors.v2.gray5 },
  enabled: { borderColor: colors.v2.purple },
});
