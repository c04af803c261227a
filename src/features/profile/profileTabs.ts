/** The pages, left to right. */
export const profileTabs = ['stats', 'history', 'progress'] as const;

/** How links name them. */
const LINK_WORDS = ['stats', 'history', 'pictures'];

/** An unknown word opens the first page. */
export const getDefaultTabIndex = (word?: string) => Math.max(0, LINK_WORDS.indexOf(word ?? ''));
