import Svg, { Path, type SvgProps } from 'react-native-svg';

import colors from '@/components/theme/colors';

/** The cross of the completion pages. */
export const SvgCloseThick = (props: SvgProps) => (
  <Svg width={31} height={32} viewBox="0 0 31 32" {...props}>
    <Path d="M6 6.5l19 19M25 6.5l-19 19" stroke={colors.white} strokeWidth={4.5} strokeLinecap="round" />
  </Svg>
);
