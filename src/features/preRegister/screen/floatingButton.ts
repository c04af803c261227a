interface Page {
  /** How far the page is scrolled. */
  scroll: number;
  /** Where the actions begin in the page, with the bottom inset. */
  actionsTop: number;
  viewportHeight: number;
  /** Kept under the button. */
  room: number;
}

/** How far the sign-up button is lifted from its own place, so that it stays in sight. */
export function getButtonOffset({ scroll, actionsTop, viewportHeight, room }: Page): number {
  'worklet';
  const distance = actionsTop + room - viewportHeight;
  return scroll < distance ? scroll - distance : 0;
}

/** The white under the floating button goes as the button reaches its place. */
export function getBottomFadeOpacity({ scroll, actionsTop, viewportHeight, room }: Page): number {
  'worklet';
  if (actionsTop < viewportHeight) return 0;
  const distance = actionsTop + room - viewportHeight;
  return Math.min(1, Math.max(0, 1 - scroll / distance));
}
