import { Platform, StyleSheet, type StyleProp, type TextStyle } from 'react-native';

/**
 * Lets the Chinese letters in a bold family be bold too, though the family has none of its own. An iPhone's system font
 * follows the weight by itself, Android's with `withFamilyWeight`.
 */
export const emboldenChinese = (_boldFamilies: readonly string[]): void => {};

const WEIGHTS = { Thin: 100, Light: 300, Regular: 400, SemiBold: 600, Bold: 700, Black: 900 } as const;

/** Android takes the weight and slant of Chinese letters from the text's style, not from its family, whose name tells them. */
export const withFamilyWeight = (style: StyleProp<TextStyle>): StyleProp<TextStyle> => {
  const { fontFamily } = StyleSheet.flatten(style) ?? {};
  if (Platform.OS !== 'android' || !fontFamily) return style;
  const [, weight = 'Regular', italic] = /(Thin|Light|SemiBold|Bold|Black)?(Italic)?$/.exec(fontFamily) ?? [];
  return [
    style,
    {
      // Before Android 9 a bold family would become bolder still.
      fontWeight: Platform.Version < 28 ? 'normal' : WEIGHTS[weight as keyof typeof WEIGHTS],
      fontStyle: italic ? 'italic' : 'normal',
    },
  ];
};
