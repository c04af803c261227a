import { hasNotch, notchOffset, statusBarOffset } from '@/components/theme/metrics';

export const CONTENT_PADDING_TOP = (hasNotch ? notchOffset : statusBarOffset) + 16;
/** What the steps leave free below it for the close button and the bars. */
export const NAVIGATION_HEIGHT = 70;
/** Of the close and the mute button. */
export const BUTTON_HEIGHT = 36;
export const SIDE = 24;
