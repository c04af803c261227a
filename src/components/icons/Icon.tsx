import type { StyleProp, ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import colors from '../theme/colors';
import { shapes, type IconName, type Shape } from './shapes';

export interface IconProps {
  name: IconName;
  size?: number;
  color?: string;
  /** On the grid of 24: it grows and shrinks with the size. */
  strokeWidth?: number;
  style?: StyleProp<ViewStyle>;
}

/** A browser would paint an icon beneath a gradient that fills the button. */
const AS_ON_PHONES = { position: 'relative' } as const;

/** `<Icon name="heart" color={colors.red} />` */
export function Icon({ name, size = 24, color = colors.v2.black3, strokeWidth = 1.75, style }: IconProps) {
  const shape: Shape = shapes[name];
  const { line, solid } = typeof shape === 'string' ? { line: shape, solid: undefined } : shape;
  return (
    <Svg width={size} height={size} viewBox="0 0 24 24" fill="none" style={[AS_ON_PHONES, style]}>
      {solid ? <Path d={solid} fill={color} /> : null}
      {line ? <Path d={line} stroke={color} strokeWidth={strokeWidth} strokeLinecap="round" strokeLinejoin="round" /> : null}
    </Svg>
  );
}
