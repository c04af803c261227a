import { growing } from '@/components/theme/textGrowth';

/** A workout's, at the top of its day's card. */
export const PICTURE_HEIGHT = 175;
/** A day's card, and the strip beside it that names the day. */
export const WEEK_SLIDER_ITEM_WIDTH = 200;
export const WEEK_SLIDER_ITEM_HEIGHT = 125 + growing(115);
export const WEEK_SLIDER_HORIZONTAL_MARGIN = 15;
export const DAY_LABEL_WIDTH = 2 * WEEK_SLIDER_HORIZONTAL_MARGIN;

export const SNAP_INTERVAL = WEEK_SLIDER_ITEM_WIDTH + DAY_LABEL_WIDTH;
/** Less than a card's place: later days come to stand nearer the middle, with the day before still in sight. */
export const SCROLL_STEP = WEEK_SLIDER_ITEM_WIDTH + WEEK_SLIDER_HORIZONTAL_MARGIN;

/** The start button hangs below the card of the current day. */
export const START_BUTTON_OVERHANG = 32;
export const CARD_RADIUS = 22;
