import { StyleSheet } from 'react-native';

import { Text } from '@/components/text/Text';
import { isLWidth } from '@/components/theme/metrics';

export function SectionTitle({ children }: { children: string }) {
  return (
    <Text look="heading" size={isLWidth ? 28 : 26} role="heading" style={styles.title}>
      {children}
    </Text>
  );
}

const styles = StyleSheet.create({ title: { marginTop: 52, marginBottom: 18, textTransform: 'capitalize' } });
