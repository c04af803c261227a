import type { Ref } from 'react';
import { StyleSheet, Text as PlainText, type TextProps, type TextStyle } from 'react-native';
import Animated from 'react-native-reanimated';

import { enlargeText } from '../../platform/textSize';
import colors from '../theme/colors';
import { baseFont } from '../theme/fonts';
import { getTextStyle, looks, type Look, type TextWeight } from '../theme/looks';
import { getGrowthLimit } from '../theme/textGrowth';

interface Props extends TextProps {
  /** "inherit" for a part of another text, whose `weight` is one of the reading font, and where `style` holds the look. */
  look: Look | 'inherit';
  /** Dark when absent. */
  color?: string;
  align?: TextStyle['textAlign'];
  /** In place of the look's own; the line grows with it. */
  size?: number;
  weight?: TextWeight;
  ref?: Ref<PlainText>;
}

/** `<Text look="title" align="center">`: every text of the app. `style` is left for margins. */
export function Text({ look, color, align, size, weight, style, ...props }: Props) {
  const isPart = look === 'inherit';
  const limit =
    props.maxFontSizeMultiplier ??
    (isPart ? getGrowthLimit(StyleSheet.flatten(style)?.fontSize) : getGrowthLimit(size ?? looks[look].size, looks[look].growth));
  return (
    <PlainText
      {...props}
      maxFontSizeMultiplier={limit}
      style={enlargeText(
        [
          isPart ? weight && { fontFamily: baseFont[weight] } : getTextStyle(look, { size, weight }),
          { color: color ?? (isPart ? undefined : colors.v2.black3), textAlign: align },
          style,
        ],
        limit,
      )}
    />
  );
}

/** Takes animated styles. */
export const AnimatedText = Animated.createAnimatedComponent(Text);
