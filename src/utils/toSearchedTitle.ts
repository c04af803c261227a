/**
 * Returns the typed text without blanks at its end. Keyboards add one after a suggested word, and a backend that looks for it, too,
 * wouldn't find titles that end with the word.
 */
export const toSearchedTitle = (text: string): string =>
  // A text of blanks alone stays as it is: an empty one would match every title.
  text.trimEnd() || text;
