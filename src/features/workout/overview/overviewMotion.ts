/** When the first part of the page comes in, in milliseconds after it shows; the others follow in steps. */
export const PAGE_ENTERING_ANIMATION_DELAY = 40;
