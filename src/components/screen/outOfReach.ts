/** For what isn't in sight: screen readers skip it, and so does the Tab key of a browser. */
export const OUT_OF_REACH = { 'aria-hidden': true, importantForAccessibility: 'no-hide-descendants', inert: true } as const;
