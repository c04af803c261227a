import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { Text } from '@/components/text/Text';
import colors from '@/components/theme/colors';
import { I18n } from '@/localisation/I18n';

const FLAME =
  'M12 21c-4 0-6.8-2.7-6.8-6.5 0-3.3 2-5.2 3.7-7.2C10.2 5.8 11 4.5 10.8 2.8c3.3 1.3 5.3 3.9 5.2 7.2 1-.4 1.5-1.2 1.7-2.2 1 1.8 1.6 4 1.1 6.7C18.2 18.3 15.7 21 12 21z';

/** Shows a difficulty as one to three filled flames. */
export function DifficultyLevel({ level }: { level?: number | null }) {
  const flames = Math.min(Math.max(level ?? 1, 1), 3);
  return (
    <View accessible accessibilityLabel={`${I18n.t('workout.difficultyLevel')} ${flames}/3`} style={styles.row}>
      <Text look="note" size={11} color={colors.v2.black6} style={styles.label}>
        {I18n.t('workout.difficultyLevel')}
      </Text>
      {[1, 2, 3].map((flame) => (
        <Svg key={flame} width={16} height={16} viewBox="0 0 24 24" style={flame > 1 && styles.overlapping}>
          <Path
            d={FLAME}
            fill={flame <= flames ? colors.v2.purpleDark : colors.white}
            stroke={colors.v2.purpleDark}
            strokeWidth={1.6}
          />
        </Svg>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  label: { flexShrink: 1, marginRight: 5 },
  overlapping: { marginLeft: -3 },
});
