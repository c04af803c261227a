import { StyleSheet, View } from 'react-native';

import { formatCounter } from '@/utils/numbers';
import { Text } from '../text/Text';
import colors from '../theme/colors';
import { dropShadow } from '../theme/shadows';

/** "+7" after a row of portraits. */
export const CounterPill = ({ count, color = colors.red }: { count: number; color?: string }) => (
  <View style={[styles.pill, { backgroundColor: color, boxShadow: dropShadow(4, 10, color, 0.3) }]}>
    <Text look="badge" size={12} color={colors.white}>
      {`+${formatCounter(count)}`}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  pill: {
    height: 30,
    justifyContent: 'center',
    paddingHorizontal: 10,
    borderWidth: 1,
    borderColor: colors.white,
    borderRadius: 15,
  },
});
