import Svg, { G, Path } from 'react-native-svg';

import colors from '../../../../components/theme/colors';

const STAR = 'M0-10 2.9-3.7 9.8-3 4.6 1.6 6.2 8.3 0 4.8-6.2 8.3-4.6 1.6-9.8-3-2.9-3.7z';

/** Three stars thrown into the air, with the lines they leave. */
export function SuccessStars() {
  return (
    <Svg width={84} height={80} viewBox="0 0 84 80">
      <G fill={colors.yellow2} stroke={colors.yellow2} strokeWidth={1.5} strokeLinejoin="round">
        <Path d={STAR} transform="translate(54 22) rotate(14) scale(1.35)" />
        <Path d={STAR} transform="translate(24 34) rotate(-16) scale(0.95)" />
        <Path d={STAR} transform="translate(18 64) rotate(-30) scale(0.6)" />
      </G>
      <Path
        d="M58 42l4 14M34 50l12 10M30 68l10 2"
        stroke={colors.yellow2}
        strokeWidth={2}
        strokeLinecap="round"
        fill="none"
      />
    </Svg>
  );
}
