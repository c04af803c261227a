import { useId } from 'react';
import Svg, { Defs, Ellipse, RadialGradient, Rect, Stop } from 'react-native-svg';

import colors from '../theme/colors';
import { commonStyles } from '../theme/styles/commonStyles';

const LIGHTS = [
  { cx: 20, cy: 60, rx: 260, ry: 240, color: '#FBE3DA' },
  { cx: 400, cy: 330, rx: 240, ry: 270, color: '#EFE6FB' },
  { cx: 40, cy: 720, rx: 280, ry: 260, color: '#FDEBDD' },
];

/** Background of articles, recipes and progress pictures: a pale ground with three soft lights. */
export function ReadingBackdrop() {
  const id = useId();
  return (
    <Svg width="100%" height="100%" viewBox="0 0 390 844" preserveAspectRatio="none" style={commonStyles.absoluteFill}>
      <Defs>
        {LIGHTS.map(({ color }, index) => (
          <RadialGradient key={color} id={`${id}${index}`}>
            <Stop offset="0" stopColor={color} />
            <Stop offset="1" stopColor={color} stopOpacity={0} />
          </RadialGradient>
        ))}
      </Defs>
      <Rect width={390} height={844} fill={colors.pink3} />
      {LIGHTS.map(({ color, ...light }, index) => (
        <Ellipse key={color} {...light} fill={`url(#${id}${index})`} />
      ))}
    </Svg>
  );
}
