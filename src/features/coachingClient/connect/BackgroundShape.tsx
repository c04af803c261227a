import { useId } from 'react';
import { useWindowDimensions } from 'react-native';
import Svg, { Defs, LinearGradient, Path, Stop } from 'react-native-svg';

/** A soft wave of colour behind the content. */
export function BackgroundShape({ top }: { top: number }) {
  const id = useId();
  const { width } = useWindowDimensions();
  return (
    <Svg
      pointerEvents="none"
      width={width}
      height={420}
      viewBox="0 0 390 420"
      preserveAspectRatio="none"
      style={{ position: 'absolute', top, left: 0 }}
    >
      <Defs>
        <LinearGradient id={id} x1="0" y1="0" x2="1" y2="1">
          <Stop offset="0" stopColor="#F3EAFE" />
          <Stop offset="1" stopColor="#FDEBEE" />
        </LinearGradient>
      </Defs>
      <Path d="M0 70C70 10 150 0 226 44S346 96 390 52V340C330 410 250 420 176 376S52 330 0 384Z" fill={`url(#${id})`} />
    </Svg>
  );
}
