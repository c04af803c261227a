import { isTablet, viewportHeight, viewportWidth } from '@/components/theme/metrics';
import { HEADER_TOP_OFFSET } from '../controls/headerLayout';

const VIDEO_ASPECT_RATIO = 16 / 9;
const RADIUS = 14;
/** From the right and bottom edges to the small picture of a rest. */
const RIGHT = 50;
const BOTTOM = isTablet ? 144 : 124;

/** Covers a screen on its side: it reaches past it above and below, or left and right. */
const frameWidth = Math.max(viewportHeight, viewportWidth * VIDEO_ASPECT_RATIO);
export const frame = { width: frameWidth, height: frameWidth / VIDEO_ASPECT_RATIO };

/** On the smallest phones the picture leaves the header its room. */
const tallest = viewportWidth - BOTTOM - HEADER_TOP_OFFSET - 72;
const smallWidth = Math.min(isTablet ? 720 : 274, viewportHeight * 0.7, tallest * VIDEO_ASPECT_RATIO);
export const finalScale = smallWidth / frame.width;

/** The shifts count before scaling. */
export const smallPicture = {
  borderRadius: RADIUS / finalScale,
  transform: [
    { scale: finalScale },
    { translateX: ((viewportHeight - smallWidth) / 2 - RIGHT) / finalScale },
    { translateY: ((viewportWidth - smallWidth / VIDEO_ASPECT_RATIO) / 2 - BOTTOM) / finalScale },
  ],
};
export const wholeScreen = { borderRadius: 0, transform: [{ scale: 1 }, { translateX: 0 }, { translateY: 0 }] };
