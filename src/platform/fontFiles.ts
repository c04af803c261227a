/** Has the files of registered fonts at hand before a text needs them. */
export type FetchFontFiles = (families: readonly string[]) => void;

/** A phone has them in the app. */
export const fetchFontFiles: FetchFontFiles = () => {};

/** A text that a phone draws without its font keeps the system's. */
export const textsNeedFontFiles: boolean = true;
