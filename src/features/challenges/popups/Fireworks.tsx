import Svg, { Circle, G, Path } from 'react-native-svg';

import colors from '@/components/theme/colors';

const BURSTS = [
  { x: 44, y: 112, size: 0.9, color: colors.red },
  { x: 298, y: 104, size: 1.05, color: colors.v2.orange },
  { x: 84, y: 168, size: 0.5, color: colors.v2.purple2 },
  { x: 262, y: 172, size: 0.55, color: colors.red },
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
