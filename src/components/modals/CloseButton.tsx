import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import Svg, { Path } from 'react-native-svg';

import { isAndroid } from '../../utils/os';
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
      onPress={onPress}
      containerStyle={[styles.touchArea, { right: isAndroid ? right : 0 }]}
      style={styles.button}
    >
      <Svg width={14} height={14} viewBox="0 0 14 14">
        <Path d="m1.5 1.5 11 11M12.5 1.5l-11 11" stroke={colors.black} strokeWidth={1.8} strokeLinecap="round" />
      </Svg>
    </TouchableScale>
  );
}

const styles = StyleSheet.create({
  touchArea: {
    position: 'absolute',
    top: 0,
    width: 84,
    height: 80,
    ...StyleSheet.flatten(commonStyles.centerContent),
  },
  button: {
    width: 38,
    height: 38,
    borderRadius: 19,
    backgroundColor: withAlpha(colors.v2.black3, 0.06),
    ...StyleSheet.flatten(commonStyles.centerContent),
  },
});
