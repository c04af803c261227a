import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { I18n } from '@/localisation/I18n';
import { isAndroid } from '@/utils/os';
import { IconButton } from '../buttons/IconButton';
import { withAlpha } from '../theme/colorMath';
import colors from '../theme/colors';
import { commonStyles } from '../theme/styles/commonStyles';

/** The cross in the top right corner of a popup. */
export function PopupCloseButton({ onPress }: { onPress: () => void }) {
  const { right } = useSafeAreaInsets();
  return (
    <IconButton
      testID="close-button"
      icon="close"
      accessibilityLabel={I18n.t('global.close')}
      size={20}
      color={colors.black}
      onPress={onPress}
      containerStyle={[styles.touchArea, { right: isAndroid ? right : 0 }]}
      style={styles.button}
    />
  );
}

const styles = StyleSheet.create({
  touchArea: {
    position: 'absolute',
    top: 0,
    width: 84,
    height: 80,
    ...commonStyles.centerContent,
  },
  button: {
    width: 38,
    height: 38,
    borderRadius: 19,
    backgroundColor: withAlpha(colors.v2.black3, 0.06),
  },
});
