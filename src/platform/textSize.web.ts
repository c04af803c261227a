import { StyleSheet } from 'react-native';

import type * as phone from './textSize';

const PLAIN_SIZE = 16;

/** The text size of a browser's own settings is that of an element without a style. */
export const systemTextScale: typeof phone.systemTextScale =
  parseFloat(getComputedStyle(document.documentElement).fontSize) / PLAIN_SIZE;

/** Sizes in points ignore the browser's text size: they are enlarged here as a phone would. */
export const enlargeText: typeof phone.enlargeText = (style, limit = Infinity) => {
  if (systemTextScale === 1) return style;
  const { fontSize, lineHeight, letterSpacing } = StyleSheet.flatten(style) ?? {};
  const scale = Math.min(systemTextScale, limit);
  const enlarged = { fontSize, lineHeight, letterSpacing };
  for (const key of ['fontSize', 'lineHeight', 'letterSpacing'] as const) {
    if (typeof enlarged[key] === 'number') enlarged[key] *= scale;
    else delete enlarged[key];
  }
  return [style, enlarged];
};
