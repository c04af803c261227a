import { isXLWidth, viewportHeight, viewportWidth } from '@/components/theme/metrics';
import { isAndroid } from '@/utils/os';

/** The band at the top that holds the close button and the time. */
export const VIDEO_WORKOUT_HEADER_HEIGHT = isAndroid || isXLWidth ? 85 : 60;

/** The video on a tablet, before it is expanded. */
export const TABLET_BOX =
  viewportWidth >= 1000 ? { width: 960, height: 540 } : { width: Math.min(800, viewportHeight), height: 450 };
