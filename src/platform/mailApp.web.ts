import type { OpenMailApp } from './mailApp';

/** A browser knows no inbox, only the program that writes letters. */
export const openMailApp: OpenMailApp = async () => {
  window.open('mailto:', '_blank', 'noopener');
};
