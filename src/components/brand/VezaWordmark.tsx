import Svg, { Circle, Path } from 'react-native-svg';

import colors from '../theme/colors';

const RATIO = 275 / 78;

/** The name, written with the mark as its first letter. */
export function VezaWordmark({ height, color = colors.v2.black3 }: { height: number; color?: string }) {
  return (
    <Svg width={height * RATIO} height={height} viewBox="0 15 275 78" accessibilityLabel="Veza">
      <Circle cx={40} cy={29} r={8.5} fill={color} />
      <Path
        d="M14 37 40 83.5 66 37M88.5 60H134a23.5 23.5 0 1 0-7.5 17.5M157 37h35l-35 47h36M261 60.5a23.5 23.5 0 1 0-47 0 23.5 23.5 0 0 0 47 0zM261 37v47"
        fill="none"
        stroke={color}
        strokeWidth={13.5}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
