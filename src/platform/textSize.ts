import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';

import { deviceFacts } from './deviceFacts';

/** A phone enlarges texts by itself, up to their `maxFontSizeMultiplier`. */
export const enlargeText = (style: StyleProp<TextStyle>, _limit?: number) => style;

/** In a low box a phone squeezes a text and cuts off what a browser draws beyond the box: one line keeps its height. */
export const keepLine = (style: StyleProp<TextStyle>, limit = Infinity): TextStyle | undefined => {
  const { height, lineHeight = 0 } = StyleSheet.flatten(style) ?? {};
  return height === undefined ? { minHeight: lineHeight * Math.min(deviceFacts.textScale, limit) } : undefined;
};
