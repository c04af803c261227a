import type { StyleProp, ViewStyle } from 'react-native';

import { useHaptics } from '@/components/press/useHaptics';
import { withAlpha } from '@/components/theme/colorMath';
import colors from '@/components/theme/colors';
import { IconButton, type IconButtonProps } from './IconButton';

interface Props extends Omit<IconButtonProps, 'onPress' | 'style'> {
  onPress?: () => void;
  /** Changes the look of the circle. */
  circleStyle?: StyleProp<ViewStyle>;
}

export const translucentCircle = {
  borderWidth: 1,
  borderColor: withAlpha(colors.white, 0.35),
  borderRadius: 999,
  backgroundColor: withAlpha(colors.v2.black3, 0.3),
};

/** For a button that lies on a white ground and not on a film. */
export const circleOnWhite = { backgroundColor: withAlpha(colors.v2.black3, 0.78) };

/** An icon on a translucent circle; a press is felt. */
export function CircleButton({ onPress, circleStyle, ...button }: Props) {
  const { triggerHaptic } = useHaptics();
  const press = () => {
    if (!onPress) return;
    triggerHaptic('impactLight');
    onPress();
  };
  return <IconButton {...button} style={[translucentCircle, circleStyle]} onPress={press} />;
}
