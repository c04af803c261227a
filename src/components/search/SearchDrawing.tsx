import Svg, { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';

import colors from '../theme/colors';

interface Props {
  /** "waiting" before she has typed, "nothing" when nothing was found. */
  subject: 'waiting' | 'nothing';
  size?: number;
}

const INK = colors.v2.black3;

/** A magnifying glass over a page: it looks around, or it has a long face. */
export function SearchDrawing({ subject, size = 180 }: Props) {
  const isWaiting = subject === 'waiting';
  return (
    <Svg width={size} height={size} viewBox="0 0 200 200" fill="none">
      <Circle cx={100} cy={96} r={78} fill={colors.v2.purpleLight2} />
      <Circle cx={166} cy={42} r={8} fill={colors.v2.lightOrange} />
      <Circle cx={30} cy={128} r={6} fill={colors.red} opacity={0.6} />
      <Ellipse cx={100} cy={182} rx={56} ry={6} fill={INK} opacity={0.08} />
      <G rotation={-7} origin="100, 100">
        <Rect x={52} y={36} width={84} height={112} rx={12} fill={colors.white} />
        <Rect x={64} y={50} width={60} height={34} rx={7} fill={isWaiting ? colors.v2.lightOrange : colors.v2.gray5} />
        <Path d="M64 98h60M64 111h46M64 124h54" stroke={colors.v2.purple2} strokeWidth={6} strokeLinecap="round" />
      </G>
      <Path d="M146 142l22 24" stroke={INK} strokeWidth={13} strokeLinecap="round" />
      <Circle cx={122} cy={116} r={34} fill={colors.v2.pinkUltraLight} stroke={colors.v2.purple} strokeWidth={8} />
      <Circle cx={111} cy={isWaiting ? 110 : 113} r={4} fill={INK} />
      <Circle cx={133} cy={isWaiting ? 110 : 113} r={4} fill={INK} />
      <Path
        d={isWaiting ? 'M111 123c5 8 17 8 22 0' : 'M112 130c5-7 15-7 20 0'}
        stroke={INK}
        strokeWidth={4}
        strokeLinecap="round"
      />
    </Svg>
  );
}
