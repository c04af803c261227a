import Svg, { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';

import colors from '@/components/theme/colors';

/** A dumbbell that is being put right with a spanner. */
export function MaintenanceIllustration() {
  return (
    <Svg width="100%" height={220} viewBox="0 0 340 220">
      <Ellipse cx={170} cy={112} rx={150} ry={92} fill={colors.v2.purpleLight2} />
      <Circle cx={54} cy={52} r={9} fill={colors.v2.lightOrange} />
      <Circle cx={292} cy={160} r={6} fill={colors.v2.purple2} />
      <Ellipse cx={170} cy={184} rx={104} ry={8} fill={colors.v2.purple2} opacity={0.35} />
      <G transform="rotate(-14 170 116)">
        <Rect x={110} y={106} width={120} height={18} rx={9} fill={colors.v2.black3} />
        <Rect x={88} y={74} width={28} height={82} rx={12} fill={colors.v2.purple} />
        <Rect x={64} y={86} width={26} height={58} rx={11} fill={colors.v2.purpleDark} />
        <Rect x={224} y={74} width={28} height={82} rx={12} fill={colors.v2.purple} />
        <Rect x={250} y={86} width={26} height={58} rx={11} fill={colors.v2.purpleDark} />
      </G>
      <G transform="rotate(38 214 78)">
        <Path d="M206 64V134a9 9 0 0 0 18 0V64a25 25 0 0 0 12-34l-13 12h-16l-13-12a25 25 0 0 0 12 34Z" fill={colors.v2.orange} />
        <Circle cx={215} cy={132} r={4} fill={colors.white} />
      </G>
      <Path d="M272 44l4 10 10 4-10 4-4 10-4-10-10-4 10-4ZM92 30l3 7 7 3-7 3-3 7-3-7-7-3 7-3Z" fill={colors.pink} />
    </Svg>
  );
}
