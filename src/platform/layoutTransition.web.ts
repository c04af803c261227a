import type { layoutTransition as phoneTransition } from './layoutTransition';

/** A browser would stretch the content on the way, texts included: there it takes its new size at once. */
export const layoutTransition: typeof phoneTransition = undefined;
