import { iosHomeIndicatorOffset, isTablet, viewportHeight } from '@/components/theme/metrics';
import { HEADER_HEIGHT } from '@/components/theme/styles/settingsHeaderHeight';

export const LIST_BOTTOM_PADDING = iosHomeIndicatorOffset / 2 + 20;
export const TITLE_CONTAINER_HEIGHT = 42;
export const SPACER_HEIGHT = 21;

const room = viewportHeight - TITLE_CONTAINER_HEIGHT - SPACER_HEIGHT - HEADER_HEIGHT - LIST_BOTTOM_PADDING;
/** On phones seven days fill the screen. */
export const WEEK_PLANNER_LINE_HEIGHT = isTablet ? 88 : room / 7;
