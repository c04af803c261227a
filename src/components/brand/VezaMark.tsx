import Svg, { Path } from 'react-native-svg';

import colors from '../theme/colors';

/** The V of Veza: two arms raised, and a head between them. */
export function VezaMark({ size, color = colors.white }: { size: number; color?: string }) {
  return (
    <Svg width={size} height={size} viewBox="0 0 100 100" fill={color}>
      <Path d="M50 14.5a9 9 0 1 1 0 18 9 9 0 0 1 0-18Z" />
      <Path d="M14.3 25.1c4.4-2.2 9.7-.4 11.9 4L50 68.3l23.8-39.2c2.2-4.4 7.5-6.2 11.9-4 4.4 2.2 6.2 7.5 4 11.9L59.5 83.6c-4.1 7.3-14.9 7.3-19 0L10.3 37c-2.2-4.4-.4-9.7 4-11.9Z" />
    </Svg>
  );
}
