import { StyleSheet } from 'react-native';

import { deviceFacts } from './deviceFacts';
import type * as phone from './textSize';

const GROWING = ['fontSize', 'lineHeight', 'letterSpacing'] as const;

/** Sizes in points ignore the browser's text size: they are enlarged here as a phone would. */
export const enlargeText: typeof phone.enlargeText = (style, limit = Infinity) => {
  if (deviceFacts.textScale === 1) return style;
  const scale = Math.min(deviceFacts.textScale, limit);
  const plain = StyleSheet.flatten(style) ?? {};
  const enlarged = GROWING.flatMap((key) => {
    const size = plain[key];
    return typeof size === 'number' ? [[key, size * scale]] : [];
  });
  return [style, Object.fromEntries(enlarged)];
};

export const keepLine: typeof phone.keepLine = () => undefined;
