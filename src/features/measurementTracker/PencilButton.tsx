import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import colors from '@/components/theme/colors';
import { shadows } from '@/components/theme/shadows';
import { commonStyles } from '@/components/theme/styles/commonStyles';

/** Marks what can be changed; a press goes to what it stands on. */
export const PencilButton = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View pointerEvents="none" style={[styles.badge, style]}>
    <Icon name="edit" size={16} color={colors.v2.purple} />
  </View>
);

const styles = StyleSheet.create({
  badge: {
    width: 36,
    height: 36,
    ...commonStyles.centerContent,
    borderRadius: 18,
    backgroundColor: colors.white,
    boxShadow: shadows.button,
  },
});
