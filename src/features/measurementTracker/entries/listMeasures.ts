import { isMWidth } from '@/components/theme/metrics';

export const LIST_ITEM_HEIGHT = 52;
/** Under each row. */
export const LIST_ITEM_MARGIN = 7;
/** Also how far a row is swiped. */
export const DELETE_BUTTON_WIDTH = 52;
export const CHECKMARK_SIZE = 20;
export const CHECKMARK_MARGIN = 15;
/** Of the columns, as they make room for the check marks. */
export const SELECT_SHIFT = CHECKMARK_SIZE + CHECKMARK_MARGIN + 10;
export const ROW_PADDING = 10;
/** Of the button beside the pencil, which takes its place in select mode. */
export const SWITCH_WIDTH = isMWidth ? 110 : 42;
export const BUTTON_GAP = 10;
