import type { BoxShadowValue } from 'react-native';

import { withAlpha } from '@/components/theme/colorMath';

const shadow = (offsetX: number, offsetY: number, blurRadius: number, color: string, opacity: number): BoxShadowValue => ({
  offsetX,
  offsetY,
  blurRadius,
  color: withAlpha(color, opacity),
});

/** A key of the remote, lit from the upper left. */
export const raisedKey = [
  shadow(1, 1, 2, '#2F2F2F', 0.3),
  shadow(-1, -1, 2, '#1D1D1D', 0.5),
  shadow(8, -8, 10, '#1D1D1D', 0.2),
  shadow(-8, -8, 6, '#2F2F2F', 0.9),
  shadow(8, 8, 12, '#1D1D1D', 0.9),
  shadow(-8, 8, 10, '#1D1D1D', 0.2),
];

/** The wheel around play and pause. */
export const raisedWheel = [
  shadow(1, 1, 2, '#1E1E1E', 0.5),
  shadow(-1, -1, 2, '#1E1E1E', 0.5),
  shadow(-10, -10, 15, '#2E2E2E', 0.9),
  shadow(10, -10, 15, '#1E1E1E', 0.2),
  shadow(-10, 10, 15, '#1E1E1E', 0.2),
  shadow(10, 10, 20, '#1E1E1E', 1),
];
