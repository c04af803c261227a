import { StyleSheet, Text } from 'react-native';

import { TouchableScale } from '../../src/components/press/TouchableScale';
import colors from '../../src/components/theme/colors';
import { titleFont } from '../../src/components/theme/fonts';

/** Starts something that can't stand on the page, such as a toast. */
export function TryButton({ label, onPress }: { label: string; onPress: () => void }) {
  return (
    <TouchableScale style={styles.button} onPress={onPress}>
      <Text style={styles.label}>{label}</Text>
    </TouchableScale>
  );
}

const styles = StyleSheet.create({
  button: { paddingHorizontal: 18, paddingVertical: 13, borderRadius: 22, backgroundColor: colors.v2.purpleLight2 },
  label: { fontFamily: titleFont.semibold, fontSize: 13, color: colors.v2.purple },
});
