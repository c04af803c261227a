import { StyleSheet, Text, View } from 'react-native';

import colors from '../../../components/theme/colors';
import { titleFont } from '../../../components/theme/fonts';

export function TitleWithDots({ children }: { children: string }) {
  return (
    <View style={styles.row}>
      <View style={styles.dot} />
      <Text style={styles.text}>{children}</Text>
      <View style={styles.dot} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  dot: { width: 5, height: 5, borderRadius: 3, backgroundColor: colors.v2.purple },
  text: {
    fontFamily: titleFont.bold,
    fontSize: 13,
    letterSpacing: 1.2,
    textTransform: 'uppercase',
    color: colors.v2.black3,
  },
});
