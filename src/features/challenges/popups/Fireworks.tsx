import Svg, { Circle, G, Path } from 'react-native-svg';

import colors from '../../../components/theme/colors';

const BURSTS = [
  { x: 70, y: 62, size: 1, color: colors.red },
  { x: 262, y: 48, size: 1.15, color: colors.v2.orange },
  { x: 165, y: 30, size: 0.7, color: colors.v2.purple },
  { x: 24, y: 130, size: 0.6, color: colors.v2.purple2 },
  { x: 312, y: 135, size: 0.7, color: colors.red },
];
const RAYS = Array.from({ length: 12 }, (_, ray) => ray * 30);

export const Fireworks = () => (
  <Svg width={340} height={200} viewBox="0 0 340 200" fill="none">
    {BURSTS.map(({ x, y, size, color }) => (
      <G key={x} transform={`translate(${x} ${y}) scale(${size})`}>
        {RAYS.map((angle) => (
          <G key={angle} transform={`rotate(${angle})`}>
            <Path d="M0-12V-26" stroke={color} strokeWidth={3} strokeLinecap="round" />
            <Circle cy={angle % 60 === 0 ? -36 : -33} r={2.2} fill={color} />
          </G>
        ))}
      </G>
    ))}
  </Svg>
);
