import { StyleSheet } from 'react-native';

import { CONTAINER_SIZES, isXLWidth, viewportWidth } from '../theme/metrics';
import { commonStyles } from '../theme/styles/commonStyles';

/** Where the two decorations behind the home tab lie. */
export const headerDecorationStyles = StyleSheet.create({
  container: { ...commonStyles.absoluteFill },
  first: {
    position: 'absolute',
    top: -150,
    left: isXLWidth ? (viewportWidth - CONTAINER_SIZES.XL) / 2 - 97 : -110,
  },
  second: { position: 'absolute', bottom: 0, left: isXLWidth ? 0 : -0.4 * viewportWidth },
});
