import { useId } from 'react';
import Svg, { Circle, Defs, RadialGradient, Stop } from 'react-native-svg';

/** The round light behind the picture of a series. */
export function ArticleGroupGradient({ color1, color2 }: { color1: string; color2: string }) {
  const id = useId();
  return (
    <Svg width={260} height={260} viewBox="0 0 260 260" fill="none">
      <Defs>
        <RadialGradient id={id} gradientUnits="userSpaceOnUse" cx={130.5} cy={70} r={130}>
          <Stop offset="0" stopColor={color1} stopOpacity={0.1} />
          <Stop offset="1" stopColor={color2} />
        </RadialGradient>
      </Defs>
      <Circle cx={130} cy={130} r={130} fill={`url(#${id})`} />
    </Svg>
  );
}
