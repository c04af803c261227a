import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/text/Text';
import colors from '@/components/theme/colors';

export function TitleWithDots({ children }: { children: string }) {
  return (
    <View style={styles.row}>
      <View style={styles.dot} />
      <Text look="label" style={styles.text}>
        {children}
      </Text>
      <View style={styles.dot} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  dot: { width: 5, height: 5, borderRadius: 3, backgroundColor: colors.v2.purple },
  text: { letterSpacing: 1.2 },
});
