import { StyleSheet } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';

import { I18n } from '../../localisation/I18n';
import { keepInputFocus } from '../../platform/keepInputFocus';
import { Icon } from '../icons/Icon';
import { TouchableScale } from '../press/TouchableScale';
import { withAlpha } from '../theme/colorMath';
import colors from '../theme/colors';
import { commonStyles } from '../theme/styles/commonStyles';

interface ClearProps {
  onPress: () => void;
  /** Leaves room for the reveal button. */
  withMargin: boolean;
}

export function ClearInputButton({ onPress, withMargin }: ClearProps) {
  return (
    <Animated.View
      {...keepInputFocus}
      entering={FadeIn.duration(150)}
      exiting={FadeOut.duration(100)}
      style={[styles.place, { right: withMargin ? 43 : 10 }]}
    >
      <TouchableScale testID="clear-input" accessibilityLabel={I18n.t('global.clearInput')} style={styles.button} onPress={onPress}>
        <Icon name="close" size={17} strokeWidth={3.4} color={withAlpha(colors.v2.black3, 0.3)} />
      </TouchableScale>
    </Animated.View>
  );
}

interface RevealProps {
  isHidden: boolean;
  onPress: () => void;
  color: string;
}

export function RevealContentButton({ isHidden, onPress, color }: RevealProps) {
  return (
    <Animated.View {...keepInputFocus} style={[styles.place, { right: 10 }]}>
      <TouchableScale
        testID="reveal-input"
        accessibilityLabel={I18n.t(isHidden ? 'global.showPassword' : 'global.hidePassword')}
        style={styles.button}
        onPress={onPress}
      >
        <Icon name={isHidden ? 'eye-off' : 'eye'} size={20} color={color} />
      </TouchableScale>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', top: 0, bottom: 0, justifyContent: 'center' },
  button: { width: 44, height: 44, ...commonStyles.centerContent },
});
