import Svg, { Path } from 'react-native-svg';

export const PERIOD_RED = '#DB0606';

export const DropIcon = ({ width, height }: { width: number; height: number }) => (
  <Svg width={width} height={height} viewBox="0 0 8.5 11.66">
    <Path
      d="M4.25 .9C5.6 3.1 7.75 5 7.75 7.4a3.5 3.55 0 0 1-7 0C.75 5 2.9 3.1 4.25 .9z"
      stroke={PERIOD_RED}
      strokeWidth={1.4}
      strokeLinejoin="round"
      fill="none"
    />
  </Svg>
);
