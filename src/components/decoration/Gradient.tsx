import { View, type StyleProp, type ViewStyle } from 'react-native';

import { gradientStyle } from '../../platform/gradientStyle';
import { commonStyles } from '../theme/styles/commonStyles';

export interface GradientProps {
  colors: readonly string[];
  /** In degrees: 0 runs upwards, 90 to the right, 180 down. It holds whatever the shape of the area. */
  angle?: number;
  style?: StyleProp<ViewStyle>;
}

/** Fills its parent: give it the parent's corner radius. */
export function Gradient({ colors, angle = 180, style }: GradientProps) {
  const gradient = gradientStyle(`linear-gradient(${angle}deg, ${colors.join(', ')})`);
  return <View pointerEvents="none" style={[commonStyles.absoluteFill, gradient, style]} />;
}
