import type { ComponentType } from 'react';

/** One line a page: the name that stands in the menu and the address, and the file, loaded when opened. */
export const PAGES: Record<string, () => ComponentType> = {
  look: () => (require('./pages/look') as typeof import('./pages/look')).Look,
  icons: () => (require('./pages/icons') as typeof import('./pages/icons')).Icons,
  press: () => (require('./pages/press') as typeof import('./pages/press')).Press,
  pictures: () => (require('./pages/pictures') as typeof import('./pages/pictures')).Pictures,
};
