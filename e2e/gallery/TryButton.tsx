import { StyleSheet } from 'react-native';

import { TouchableScale } from '@/components/press/TouchableScale';
import { Text } from '@/components/text/Text';
import colors from '@/components/theme/colors';

/** Button that starts something to try out, such as a toast. */
export function TryButton({ label, onPress }: { label: string; onPress: () => void }) {
  return (
    <TouchableScale style={styles.button} onPress={onPress}>
      <Text look="subtitle" size={13} color={colors.v2.purple}>
        {label}
      </Text>
    </TouchableScale>
  );
}

const styles = StyleSheet.create({
  button: { paddingHorizontal: 18, paddingVertical: 13, borderRadius: 22, backgroundColor: colors.v2.purpleLight2 },
});
