import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { thumbnailHorizontalMargin, thumbnailWidth } from './wallLayout';

interface Props {
  children: ReactNode;
  /** Distance from the top of the picture wall to the top of the column. */
  offset?: number;
}

export function LandingColumn({ children, offset = 0 }: Props) {
  return <View style={[styles.column, { marginTop: offset }]}>{children}</View>;
}

const styles = StyleSheet.create({
  column: { width: thumbnailWidth, marginHorizontal: thumbnailHorizontalMargin },
});
