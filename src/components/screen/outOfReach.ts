/** Props for a hidden or covered view: touches, screen readers and a browser's Tab key skip it. */
export const OUT_OF_REACH = {
  'aria-hidden': true,
  importantForAccessibility: 'no-hide-descendants',
  inert: true,
  pointerEvents: 'none',
} as const;
