import type { ReactNode } from 'react';
import Svg, { Circle, Path } from 'react-native-svg';

import type { ToastType } from './useDialog';

const STROKE = { fill: 'none', strokeWidth: 2, strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

const drawings: Partial<Record<ToastType, { testID: string; draw: (color: string) => ReactNode }>> = {
  error: {
    testID: 'ErrorIcon',
    draw: (color) => (
      <>
        <Circle cx={12} cy={12} r={10} stroke={color} {...STROKE} />
        <Path d="M8.8 8.8l6.4 6.4M15.2 8.8l-6.4 6.4" stroke={color} {...STROKE} />
      </>
    ),
  },
  warning: {
    testID: 'WarningIcon',
    draw: (color) => (
      <>
        <Path
          d="M10.3 3.9 2.3 17.6A2 2 0 0 0 4 20.6h16a2 2 0 0 0 1.7-3L13.7 3.9a2 2 0 0 0-3.4 0z"
          stroke={color}
          {...STROKE}
        />
        <Path d="M12 9v4.4M12 16.9v.1" stroke={color} {...STROKE} />
      </>
    ),
  },
  success: {
    testID: 'SuccessIcon',
    draw: (color) => (
      <>
        <Circle cx={12} cy={12} r={10} stroke={color} {...STROKE} />
        <Path d="m7.8 12.4 2.9 2.9 5.6-6" stroke={color} {...STROKE} />
      </>
    ),
  },
};

const information = {
  testID: 'InfoIcon',
  draw: (color: string) => (
    <>
      <Circle cx={12} cy={12} r={10} stroke={color} {...STROKE} />
      <Path d="M12 11.2V16.6M12 7.4v.1" stroke={color} {...STROKE} />
    </>
  ),
};

export function ToastIcon({ type, color }: { type: ToastType; color: string }) {
  const { testID, draw } = drawings[type] ?? information;
  return (
    <Svg width={24} height={24} viewBox="0 0 24 24" testID={testID}>
      {draw(color)}
    </Svg>
  );
}
