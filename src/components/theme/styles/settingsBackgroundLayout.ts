import { StyleSheet } from 'react-native';

import colors from '../colors';
import { getTextStyle } from '../looks';
import { CONTAINER_SIZES, getValueByWidthBreakPoints, isLWidth, isMWidth, statusBarOffset, viewportWidth } from '../metrics';
import { HEADER_HEIGHT } from './settingsHeaderHeight';

export { HEADER_GRADIENT } from './screenContainerStyles';

export const COLOR_GRADIENT = [colors.v2.purple2, colors.v2.purple] as const;

export const ARROW_DOWN_ICON_WIDTH = 15;
export const ARROW_DOWN_ICON_HEIGHT = 9;

/** Size on the screen of the drawing at the top of settings-style screens. The drawing's own size is 423 by 322. */
export const BACKGROUND_TOP_WIDTH = getValueByWidthBreakPoints({ L: viewportWidth * 1.1, XL: 975, XXL: 1200 })!;
export const BACKGROUND_TOP_HEIGHT = Math.round(BACKGROUND_TOP_WIDTH / (423 / 322));
/** Size on the screen for a drawing of 784 by 569 behind the settings footer. */
export const BACKGROUND_BOTTOM_WIDTH = viewportWidth * 2.25;
export const BACKGROUND_BOTTOM_HEIGHT = Math.round(BACKGROUND_BOTTOM_WIDTH / (784 / 569));

export const settingsBackgroundLayout = StyleSheet.create({
  container: { flex: 1, backgroundColor: colors.white },
  backgroundTop: {
    position: 'absolute',
    top: -0.45 * BACKGROUND_TOP_HEIGHT + statusBarOffset,
    left: -0.2 * BACKGROUND_TOP_WIDTH,
  },
  scrollView: { width: '100%', maxWidth: CONTAINER_SIZES.L + 50, alignSelf: 'center' },
  button: { width: 260, alignSelf: 'center', marginTop: 25 },
  options: { marginTop: HEADER_HEIGHT / 2 },
  title: { marginTop: 55, ...getTextStyle('heading', { size: isLWidth ? 28 : 26 }), color: colors.black },
  buttonLabel: { ...getTextStyle('body', { size: isMWidth ? 16 : 15 }) },
  contactLabel: { borderRadius: 50, overflow: 'hidden' },
  contactIcon: { width: 22 },
});
