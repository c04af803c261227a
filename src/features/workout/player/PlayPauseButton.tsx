import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import colors from '@/components/theme/colors';
import { commonStyles } from '@/components/theme/styles/commonStyles';

/** The play symbol over a clip that stands still. */
export const PlayPauseButton = () => (
  <View pointerEvents="none" style={styles.place}>
    <Icon name="play" size={60} color={colors.white} />
  </View>
);

const styles = StyleSheet.create({ place: { ...commonStyles.absoluteFill, ...commonStyles.centerContent } });
