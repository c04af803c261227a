import { StyleSheet, View } from 'react-native';

import { CheckDisc } from '@/components/icons/CheckDisc';
import { Text } from '@/components/text/Text';

interface Props {
  /** Of the check mark. */
  color?: string;
  children: string;
}

/** What is done, with its check mark. */
export const CompletedLine = ({ color, children }: Props) => (
  <View style={styles.line}>
    <Text look="subtitle" size={18} align="center" style={styles.text}>
      {children}
    </Text>
    <CheckDisc color={color} />
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  text: { flexShrink: 1, textTransform: 'capitalize' },
});
