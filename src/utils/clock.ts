/** The time now, in milliseconds. All that ticks reads it here, so that a test can hold it. */
export const now = (): number => Date.now();
