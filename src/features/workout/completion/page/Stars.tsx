import type { StyleProp, ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import colors from '@/components/theme/colors';

/** Three stars with their sparks. */
export const Stars = ({ color = colors.yellow2, style }: { color?: string; style?: StyleProp<ViewStyle> }) => (
  <Svg viewBox="0 0 84 80" style={style}>
    <Path d="M47 8c2 13 6 18 19 21-13 3-17 8-19 21-2-13-6-18-19-21 13-3 17-8 19-21z" fill={color} />
    <Path d="M20 42c1 8 4 11 12 13-8 2-11 5-12 13-1-8-4-11-12-13 8-2 11-5 12-13z" fill={color} opacity={0.85} />
    <Path d="M20 8c.6 4.5 2.3 6.5 7 7.5-4.7 1-6.4 3-7 7.5-.6-4.5-2.3-6.5-7-7.5 4.7-1 6.4-3 7-7.500z" fill={color} opacity={0.7} />
    <Path d="M66 56v8M62 60h8M8 30v5M5.5 32.500h5" stroke={color} strokeWidth={1.6} strokeLinecap="round" />
  </Svg>
);
