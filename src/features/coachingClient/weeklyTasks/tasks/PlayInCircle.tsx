import Svg, { Circle, Path } from 'react-native-svg';

export const PlayInCircle = () => (
  <Svg width={24} height={24} viewBox="0 0 24 24" fill="transparent">
    <Circle cx={12} cy={12} r={9.5} stroke="#94A3B8" strokeWidth={1.6} />
    <Path d="M10 8.3v7.4l5.8-3.7z" stroke="#94A3B8" strokeWidth={1.6} strokeLinejoin="round" />
  </Svg>
);
