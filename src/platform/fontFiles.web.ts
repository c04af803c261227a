import type { FetchFontFiles } from './fontFiles';

/** A browser fetches a font with its first text: too late for one that says the connection is lost. */
export const fetchFontFiles: FetchFontFiles = (families) => {
  for (const family of families) document.fonts.load(`16px "${family}"`).catch(() => undefined);
};

/** A browser leaves a text blank for a moment and draws it as its font arrives. */
export const textsNeedFontFiles: boolean = false;
