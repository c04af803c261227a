import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { TouchableScale } from '@/components/press/TouchableScale';
import colors from '@/components/theme/colors';
import { shadows } from '@/components/theme/shadows';
import { commonStyles } from '@/components/theme/styles/commonStyles';
import { I18n } from '@/localisation/I18n';

interface Props {
  onPress: () => void;
  color?: string;
  /** In place of the cross. */
  renderIcon?: (icon: { width: number; height: number; color: string }) => ReactNode;
  /** What a press does when the icon isn't the cross. */
  accessibilityLabel?: string;
  /** A white disc, for content that scrolls beneath it. */
  hasGround?: boolean;
}

/** The way out of a screen of the tracker, in its top left corner. */
export function CloseButton({ onPress, color = colors.v2.black3, renderIcon, accessibilityLabel, hasGround = false }: Props) {
  return (
    <TouchableScale
      accessibilityLabel={accessibilityLabel ?? I18n.t('global.close')}
      onPress={onPress}
      containerStyle={styles.place}
      style={[styles.target, hasGround && styles.ground]}
    >
      {renderIcon?.({ width: 24, height: 24, color }) ?? <Icon name="close" color={color} strokeWidth={1.25} />}
    </TouchableScale>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', top: 45, left: 15, zIndex: 10 },
  target: { width: 48, height: 48, ...commonStyles.centerContent },
  ground: { borderRadius: 24, backgroundColor: colors.white, boxShadow: shadows.button },
});
