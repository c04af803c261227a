import { useId } from 'react';
import Svg, { Defs, Path, RadialGradient, Stop } from 'react-native-svg';

import colors from '@/components/theme/colors';
import type { SurveyLayout } from './surveyLooks';

interface Props {
  width?: number;
  height?: number;
  /** Filled with gold. */
  useGradient: boolean;
  layout: SurveyLayout;
}

const GOLD = { 0: '#FFE16E', 0.629: '#FFD226', 0.75: '#FDCD23', 0.899: '#F6BD1B', 0.999: '#F0AF13' };
const SHAPE =
  'M24.6 6.2a2.7 2.7 0 0 1 4.8 0l5.2 10.6a2.7 2.7 0 0 0 2 1.5l11.7 1.7a2.7 2.7 0 0 1 1.5 4.6l-8.5 8.2a2.7 2.7 0 0 0-.8 2.4l2 11.6a2.7 2.7 0 0 1-3.9 2.8l-10.4-5.5a2.7 2.7 0 0 0-2.5 0l-10.4 5.5a2.7 2.7 0 0 1-3.9-2.8l2-11.6a2.7 2.7 0 0 0-.8-2.4l-8.4-8.2a2.7 2.7 0 0 1 1.4-4.6l11.7-1.7a2.7 2.7 0 0 0 2-1.5Z';

export function Star({ width = 54, height = 54, useGradient, layout }: Props) {
  const gold = useId();
  const hasOutline = layout === 'dark' || (layout === 'light' && useGradient);
  return (
    <Svg width={width} height={height} viewBox="0 0 54 54">
      <Defs>
        <RadialGradient id={gold} cx="50%" cy="50%" r="50%">
          {Object.entries(GOLD).map(([offset, color]) => (
            <Stop key={offset} offset={offset} stopColor={color} />
          ))}
        </RadialGradient>
      </Defs>
      <Path
        d={SHAPE}
        fill={useGradient ? `url(#${gold})` : '#C1C1C1'}
        fillOpacity={useGradient ? 1 : 0.52}
        stroke={hasOutline ? colors.white : undefined}
      />
    </Svg>
  );
}
