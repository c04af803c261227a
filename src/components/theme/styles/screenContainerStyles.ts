import { StyleSheet } from 'react-native';

import { withAlpha } from '../colorMath';
import colors from '../colors';

/** The white fade behind a screen's header. */
export const HEADER_GRADIENT = [
  withAlpha(colors.white, 0.97),
  withAlpha(colors.white, 0.95),
  withAlpha(colors.white, 0.8),
  withAlpha(colors.white, 0),
] as const;

export const screenContainerStyles = StyleSheet.create({
  container: { flex: 1, backgroundColor: colors.white },
});
