import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';

import { Icon, type IconProps } from '../icons/Icon';
import { TouchableScale } from '../press/TouchableScale';
import { commonStyles } from '../theme/styles/commonStyles';

interface Props extends Omit<ComponentProps<typeof TouchableScale>, 'children'> {
  icon: IconProps['name'];
  /** What a press does: screen readers have no other text. */
  accessibilityLabel: string;
  size?: IconProps['size'];
  color?: IconProps['color'];
  strokeWidth?: IconProps['strokeWidth'];
}

/** A button without a text, as large as a fingertip. */
export function IconButton({ icon, size, color, strokeWidth, style, ...button }: Props) {
  return (
    <TouchableScale {...button} style={[styles.button, style]}>
      <Icon name={icon} size={size} color={color} strokeWidth={strokeWidth} />
    </TouchableScale>
  );
}

const styles = StyleSheet.create({
  button: { width: 44, height: 44, ...commonStyles.centerContent },
});
