import { isAndroid } from '@/utils/os';
import { withAlpha } from '../theme/colorMath';
import colors from '../theme/colors';
import { hasNotch, headerHeight, notchOffset, statusBarOffset } from '../theme/metrics';

/** Height of the space above the header's bar. The bar ends at `headerOffsetHeight + baseHeaderHeight`. */
export const headerOffsetHeight = (hasNotch ? notchOffset : statusBarOffset) + 10;

/** The band of colour behind the header reaches a little below its bar. */
export const HEADER_GRADIENT_HEIGHT = headerHeight + 20;

export const GRADIENT_COLORS_PURPLE = [colors.violetDark, withAlpha(colors.violetDark, 0)] as const;
export const GRADIENT_COLORS_BLACK = [withAlpha(colors.black, isAndroid ? 1 : 0.9), withAlpha(colors.black, 0)] as const;
