import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/text/Text';
import { withAlpha } from '@/components/theme/colorMath';
import colors from '@/components/theme/colors';
import { isXLHeight } from '@/components/theme/metrics';

/** `<Divider>{I18n.t('global.or')}</Divider>`: a line with a word in the middle. */
export function Divider({ children }: { children: string }) {
  return (
    <View style={styles.row}>
      <View style={styles.line} />
      <Text look="body" weight="semibold" color={colors.v2.black4} style={styles.text}>
        {children}
      </Text>
      <View style={styles.line} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginVertical: isXLHeight ? 24 : 16 },
  line: { flex: 1, height: 1, backgroundColor: withAlpha(colors.v2.black3, 0.15) },
  text: { marginHorizontal: 16, textTransform: 'lowercase' },
});
