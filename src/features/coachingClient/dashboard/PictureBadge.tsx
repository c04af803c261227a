import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { commonStyles } from '@/components/theme/styles/commonStyles';

/** The pale circle at the right of a card. */
export const PictureBadge = ({ children }: { children: ReactNode }) => <View style={styles.badge}>{children}</View>;

const styles = StyleSheet.create({
  badge: { ...commonStyles.centerContent, width: 54, height: 54, borderRadius: 27, backgroundColor: '#F3F0FD' },
});
