import { isTablet } from '@/components/theme/metrics';
import { isAndroid } from '@/utils/os';

/** From the top of the screen to the header of the immersive player; what hangs below its buttons counts from here. */
export const HEADER_TOP_OFFSET = isTablet ? 54 : 20 + (isAndroid ? 10 : 0);

/** Between the content and the left and right edges. */
export const SIDE_MARGIN = 50;
