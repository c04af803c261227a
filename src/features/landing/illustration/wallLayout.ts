import { isTablet, isXLWidth, viewportHeight, viewportWidth } from '@/components/theme/metrics';

/** Wider than a phone: the screen's edges cut the outer columns. */
export const wallWidth = isXLWidth ? 438 : viewportWidth * 1.168 + 6;

export const thumbnailHorizontalMargin = 3;
export const thumbnailWidth = 0.25 * wallWidth - 2 * thumbnailHorizontalMargin;
export const thumbnailAspectRatio = 5 / 6;
export const thumbnailHeight = thumbnailWidth / thumbnailAspectRatio;

/** The wall was drawn with pictures 126 high. */
export const calculateOffset = (drawn: number) => (drawn / 126) * thumbnailHeight;

/** What the title and the buttons need below the wall. */
const ROOM_FOR_WORDS = 300;

/** How far the wall is pulled up over the upper edge of the screen; large tablets have room for all of it. */
export function liftAbove(bottomInset: number): number {
  const missingRoom = (wallWidth * 496) / 438 + ROOM_FOR_WORDS + bottomInset - viewportHeight;
  return Math.max(missingRoom, isTablet ? 0 : bottomInset + 20);
}
