import Svg, { Path, type SvgProps } from 'react-native-svg';

import colors from '@/components/theme/colors';

/** A crescent with two stars, for a day of rest. */
export const SvgStarryMoon = (props: SvgProps) => (
  <Svg viewBox="0 0 32 28" {...props}>
    <Path d="M22.5 18.6A11 11 0 1 1 11.6 4a9 9 0 0 0 10.9 14.6z" fill={colors.red} />
    <Path d="m22 2 1.3 3.7L27 7l-3.7 1.3L22 12l-1.3-3.7L17 7l3.7-1.300z" fill={colors.v2.black4} />
    <Path d="m28.5 11 .8 2.2 2.2.8-2.2.8-.8 2.2-.8-2.2-2.2-.8 2.2-.8z" fill={colors.red} />
  </Svg>
);
