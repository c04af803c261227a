import Svg, { G, Path, Rect, type SvgProps } from 'react-native-svg';

const NAVY = '#262C45';
const AMBER = '#FFB64D';

export const SvgCup = (props: SvgProps) => (
  <Svg width={56} height={82} viewBox="0 0 56 82" fill="none" {...props}>
    <G transform="rotate(-9 28 41)">
      <Path d="M14 17H6c0 12 4 18 12 19M42 17h8c0 12-4 18-12 19" stroke={AMBER} strokeWidth={4} strokeLinecap="round" />
      <Path d="M12 10h32c0 20-4 33-16 33S12 30 12 10z" fill={AMBER} />
      <Path d="M18 14c0 12 2 19 6 23" stroke="#FFE2B0" strokeWidth={3.5} strokeLinecap="round" />
      <Path d="M25 42h6v12h-6z" fill="#E99A2E" />
      <Rect x={15} y={53} width={26} height={17} rx={4} fill={NAVY} />
      <Rect x={21} y={59} width={14} height={4} rx={2} fill="#5B6488" />
    </G>
  </Svg>
);
