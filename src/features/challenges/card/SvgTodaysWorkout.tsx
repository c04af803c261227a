import Svg, { G, Rect, type SvgProps } from 'react-native-svg';

import colors from '@/components/theme/colors';

/** A white seal with a red scalloped rim. */
export const SvgTodaysWorkout = (props: SvgProps) => (
  <Svg viewBox="0 0 75 75" {...props}>
    {[colors.red, colors.white].map((color, layer) => (
      <G key={color} fill={color}>
        {[0, 22.5, 45, 67.5].map((angle) => (
          <Rect
            key={angle}
            x={11 + layer * 1.6}
            y={11 + layer * 1.6}
            width={53 - layer * 3.2}
            height={53 - layer * 3.2}
            rx={9}
            transform={`rotate(${angle} 37.5 37.5)`}
          />
        ))}
      </G>
    ))}
  </Svg>
);
