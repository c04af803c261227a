import { PixelRatio, type StyleProp, type TextStyle } from 'react-native';

/** How much larger she has set the phone's texts, as it was when the app started. */
export const systemTextScale: number = PixelRatio.getFontScale();

/** A phone enlarges texts by itself, up to their `maxFontSizeMultiplier`. */
export const enlargeText = (style: StyleProp<TextStyle>, _limit?: number) => style;
