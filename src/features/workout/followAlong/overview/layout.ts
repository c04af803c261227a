import { isXLWidth, viewportWidth } from '@/components/theme/metrics';

export const ILLUSTRATION_WIDTH = isXLWidth ? 0.75 * viewportWidth : viewportWidth;
export const FOLLOW_ALONG_ILLUSTRATION_HEIGHT = (ILLUSTRATION_WIDTH * 56) / 75;
export const BOTTOM_START_BUTTON_HEIGHT = 56;
/** When the sections come in, in milliseconds, each a step after the one before. */
export const SECTION_STEP = 70;
