import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/text/Text';

export function MessageBubble({ text, icon }: { text: string; icon?: ReactNode }) {
  return (
    <View style={styles.frame}>
      <View style={styles.tail} />
      <View style={styles.bubble}>
        <Text look="body" size={13} weight="semibold" color="#F472B6" style={styles.text}>
          {text}
        </Text>
        {icon}
      </View>
    </View>
  );
}

const PINK = '#FDF2F8';

const styles = StyleSheet.create({
  frame: { flexShrink: 1, flexDirection: 'row', alignItems: 'center' },
  tail: { width: 12, height: 12, marginRight: -7, transform: [{ rotate: '45deg' }], borderRadius: 2, backgroundColor: PINK },
  bubble: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 10,
    paddingHorizontal: 16,
    borderRadius: 18,
    backgroundColor: PINK,
  },
  text: { flexShrink: 1 },
});
