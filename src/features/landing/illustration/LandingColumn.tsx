import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { thumbnailHorizontalMargin, thumbnailWidth } from './wallLayout';

interface Props {
  children: ReactNode;
  /** How far down it starts. */
  offset?: number;
}

export function LandingColumn({ children, offset = 0 }: Props) {
  return <View style={[styles.column, { marginTop: offset }]}>{children}</View>;
}

const styles = StyleSheet.create({
  column: { width: thumbnailWidth, marginHorizontal: thumbnailHorizontalMargin },
});
