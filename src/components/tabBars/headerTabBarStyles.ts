import { StyleSheet } from 'react-native';

import { withAlpha } from '../theme/colorMath';
import colors from '../theme/colors';
import { hasNotch, isTablet, statusBarOffset, viewportWidth } from '../theme/metrics';
import { dropShadow } from '../theme/shadows';
import { TAB_BAR_HEIGHT_AT_BOTTOM } from '../theme/styles/headerTabsStyles';

/** The floating tab bar with the space around its pill: page content starts this far below the header. */
export const TAB_BAR_HEIGHT = TAB_BAR_HEIGHT_AT_BOTTOM + (hasNotch ? statusBarOffset : 2 * statusBarOffset) + (isTablet ? 40 : 0);

export const HEADER_TAB_BAR_HORIZONTAL_PADDING = 20;

/** Under the bar once it has stuck to the top. */
export const TAB_BAR_SHADOW_GRADIENT = [0.08, 0.02, 0.002, 0].map((alpha) => withAlpha(colors.v2.black3, alpha));

const pill = {
  position: 'absolute',
  right: HEADER_TAB_BAR_HORIZONTAL_PADDING,
  left: HEADER_TAB_BAR_HORIZONTAL_PADDING,
  height: TAB_BAR_HEIGHT_AT_BOTTOM,
  borderRadius: 12,
} as const;

export const headerTabBarStyles = StyleSheet.create({
  container: {
    height: TAB_BAR_HEIGHT,
    paddingTop: isTablet ? 10 : 0,
    paddingBottom: isTablet ? 30 : 0,
  },
  inner: { flex: 1, justifyContent: 'center', paddingHorizontal: HEADER_TAB_BAR_HORIZONTAL_PADDING },
  whitePill: {
    ...pill,
    backgroundColor: colors.white,
    boxShadow: dropShadow(10, 10, colors.pureBlack, 0.1),
  },
  blurredPill: { ...pill, overflow: 'hidden' },
  /** As wide as the window and no wider: a browser would scroll sideways to what it can't see. */
  shadow: {
    position: 'absolute',
    bottom: -8,
    width: viewportWidth,
    height: 30,
  },
});
