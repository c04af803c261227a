/** A browser keeps the focused field in sight by itself. */
export const startKeyboardManager = (): void => undefined;
