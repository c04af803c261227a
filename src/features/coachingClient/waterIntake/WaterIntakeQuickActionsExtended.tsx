import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { scaleIntoView } from '@/components/animations/intoView';
import { TouchableScale } from '@/components/press/TouchableScale';
import { Text } from '@/components/text/Text';
import colors from '@/components/theme/colors';
import { shadows } from '@/components/theme/shadows';
import { I18n } from '@/localisation/I18n';
import { WATER_INTAKE_QUICK_ACTIONS } from './quickActions';
import { VesselDrawing } from './VesselDrawing';

export function WaterIntakeQuickActionsExtended({ onAddWater }: { onAddWater: (amount: number) => void }) {
  return (
    <View style={styles.row}>
      {WATER_INTAKE_QUICK_ACTIONS.map(({ value, label, vessel }, index) => (
        <Animated.View key={value} style={[styles.slot, scaleIntoView({ delay: 400 + 50 * index })]}>
          <TouchableScale onPress={() => onAddWater(value)} style={styles.card}>
            <VesselDrawing vessel={vessel} size={52} />
            <Text look="body" weight="bold" numberOfLines={1} adjustsFontSizeToFit>
              {I18n.t(label)}
            </Text>
            <Text look="note" color={colors.v2.black6}>{`${value} ML`}</Text>
          </TouchableScale>
        </Animated.View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  slot: { flex: 1 },
  card: {
    alignItems: 'center',
    gap: 6,
    paddingVertical: 16,
    paddingHorizontal: 6,
    borderRadius: 16,
    backgroundColor: colors.white,
    boxShadow: shadows.card,
  },
});
