import { isTablet, viewportHeight, viewportWidth } from '@/components/theme/metrics';

/** Across the ring. */
export const SIZE = 180;
/** The side of the whole counter, with its arcs. */
export const CONTAINER_SIZE = 255;
/** Of the counter in the corner. */
export const SCALE = 2 / 3;
/** From the corner, before scaling. */
export const CONTAINER_MARGIN_HORIZONTAL = 25;
export const CONTAINER_MARGIN_VERTICAL = isTablet ? 29 : 13;

/** From the middle of a screen on its side to its bottom left corner; the shifts count before scaling. */
export const defaultTransform = {
  scale: SCALE,
  translateX: -(viewportHeight - CONTAINER_SIZE * SCALE) / (2 * SCALE) + CONTAINER_MARGIN_HORIZONTAL,
  translateY: (viewportWidth - CONTAINER_SIZE * SCALE) / (2 * SCALE) - CONTAINER_MARGIN_VERTICAL,
};
