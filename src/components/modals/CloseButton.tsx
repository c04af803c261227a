import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { I18n } from '../../localisation/I18n';
import { isAndroid } from '../../utils/os';
import { Icon } from '../icons/Icon';
import { TouchableScale } from '../press/TouchableScale';
import { withAlpha } from '../theme/colorMath';
import colors from '../theme/colors';
import { commonStyles } from '../theme/styles/commonStyles';

/** The cross in the top right corner of a popup. */
export function CloseButton({ onPress }: { onPress: () => void }) {
  const { right } = useSafeAreaInsets();
  return (
    <TouchableScale
      testID="close-button"
      accessibilityLabel={I18n.t('global.close')}
      onPress={onPress}
      containerStyle={[styles.touchArea, { right: isAndroid ? right : 0 }]}
      style={styles.button}
    >
      <Icon name="close" size={20} color={colors.black} />
    </TouchableScale>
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
    ...commonStyles.centerContent,
  },
});
