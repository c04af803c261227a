import { hasNotch, iosHomeIndicatorOffset, isTablet } from '../theme/metrics';

/** At the sides of everything in a filter sheet. */
export const PADDING_HORIZONTAL = 30;

/** The footer stands this far above the end of the panel, which reaches below the screen. */
export const PANEL_BLEED = 50;

const FOOTER = 90 + (hasNotch ? iosHomeIndicatorOffset : 25);

export const FOOTER_HEIGHT = FOOTER + (isTablet ? 15 : 0);

/** Kept free under the last section, so that it can be scrolled clear of the footer. */
export const FOOTER_RESERVE = FOOTER + (isTablet ? 25 : 0) + PANEL_BLEED;
