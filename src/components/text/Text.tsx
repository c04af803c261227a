import type { Ref } from 'react';
import { Text as PlainText, type TextProps, type TextStyle } from 'react-native';
import Animated from 'react-native-reanimated';

import colors from '../theme/colors';
import { baseFont } from '../theme/fonts';
import { getTextStyle, type Look, type TextWeight } from '../theme/looks';

interface Props extends TextProps {
  /** "inherit" for a part of another text; its `weight` is one of the reading font. */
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
  return (
    <PlainText
      {...props}
      style={[
        isPart ? weight && { fontFamily: baseFont[weight] } : getTextStyle(look, { size, weight }),
        { color: color ?? (isPart ? undefined : colors.v2.black3), textAlign: align },
        style,
      ]}
    />
  );
}

/** Takes animated styles. */
export const AnimatedText = Animated.createAnimatedComponent(Text);
