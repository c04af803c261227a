/** For what isn't in sight: fingers and screen readers pass it by, and so does the Tab key of a browser. */
export const OUT_OF_REACH = {
  'aria-hidden': true,
  importantForAccessibility: 'no-hide-descendants',
  inert: true,
  pointerEvents: 'none',
} as const;
