import { StyleSheet, View } from 'react-native';

import { Text } from '../../../components/text/Text';
import colors from '../../../components/theme/colors';
import { dropShadow } from '../../../components/theme/shadows';
import { formatCounter } from '../../../utils/numbers';

/** "+7" after a row of portraits. */
export const CounterPill = ({ count }: { count: number }) => (
  <View style={styles.pill}>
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
    backgroundColor: colors.red,
    boxShadow: dropShadow(4, 10, colors.red, 0.3),
  },
});
