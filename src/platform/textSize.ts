import type { StyleProp, TextStyle } from 'react-native';

/** A phone enlarges texts by itself, up to their `maxFontSizeMultiplier`. */
export const enlargeText = (style: StyleProp<TextStyle>, _limit?: number) => style;
