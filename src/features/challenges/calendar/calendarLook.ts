import { withAlpha } from '@/components/theme/colorMath';
import colors from '@/components/theme/colors';
import { hasNotch, notchOffset, statusBarOffset } from '@/components/theme/metrics';
import { isFullyDone } from '@/utils/numbers';

export const CHALLENGE_CALENDAR_HEADER_HEIGHT = 100 + (hasNotch ? notchOffset : statusBarOffset);
/** Of what can't be opened yet. */
export const colorLocked = withAlpha(colors.white, 0.6);
export const slate = withAlpha(colors.v2.black4, 0.5);

/** Red on the way, gold once all is done. */
export const getAccent = (progress: number) => (isFullyDone(progress) ? colors.yellow2 : colors.red);

/** On the page, or on the picture of it that she shares: there nothing moves. */
export type CalendarContext = 'share' | undefined;
