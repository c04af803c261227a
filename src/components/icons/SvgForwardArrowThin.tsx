import Svg, { Path, type SvgProps } from 'react-native-svg';

/** Drawn in the `fill` that is given; its size comes from the style. */
export function SvgForwardArrowThin({ fill, ...props }: SvgProps) {
  return (
    <Svg viewBox="0 0 16 12" {...props} fill="none">
      <Path d="M1 6h13.5M10 1.5L14.5 6 10 10.5" stroke={fill} strokeWidth={1.2} strokeLinecap="round" strokeLinejoin="round" />
    </Svg>
  );
}
