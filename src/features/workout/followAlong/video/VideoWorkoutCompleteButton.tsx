import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { scaleIntoView } from '@/components/animations/intoView';
import { CheckMark } from '@/components/icons/CheckMark';
import { BlurWrapper } from '@/components/press/BlurWrapper';
import { TouchableScale } from '@/components/press/TouchableScale';
import { useHaptics } from '@/components/press/useHaptics';
import { Text } from '@/components/text/Text';
import { withAlpha } from '@/components/theme/colorMath';
import colors from '@/components/theme/colors';
import { commonStyles } from '@/components/theme/styles/commonStyles';
import { I18n } from '@/localisation/I18n';
import { useFirstOfBurst } from '@/utils/firstOfBurst';

const COMPLETE_BUTTON_HEIGHT = 56;

const appear = scaleIntoView();

/** Calls `onPress` as soon as the button is touched, before the finger is lifted. */
export function VideoWorkoutCompleteButton({ onPress }: { onPress: () => void }) {
  const { triggerHaptic } = useHaptics();
  const isFirstTouch = useFirstOfBurst(1000);
  const isTouched = useRef(false);
  const act = () => {
    if (!isFirstTouch()) return;
    triggerHaptic('impactLight');
    onPress();
  };
  const touch = () => {
    isTouched.current = true;
    act();
  };
  /** Follows `touch` when the finger is lifted, and then does nothing. Screen readers press the button without touching it. */
  const press = () => {
    if (!isTouched.current) act();
    isTouched.current = false;
  };
  return (
    <Animated.View style={appear}>
      <TouchableScale onPressIn={touch} onPress={press} style={styles.button}>
        <BlurWrapper
          blurType="dark"
          style={[commonStyles.absoluteFill, styles.glass]}
          blurStyle={{ backgroundColor: withAlpha(colors.white, 0.4) }}
          fallbackStyle={{ backgroundColor: withAlpha(colors.v2.black3, 0.9) }}
        />
        <View style={styles.face}>
          <Text look="label" numberOfLines={1}>
            {I18n.t('followAlong.completeButton')}
          </Text>
          <CheckMark width={14} height={10} fill={colors.v2.black3} />
        </View>
      </TouchableScale>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  button: { width: 140, height: COMPLETE_BUTTON_HEIGHT, justifyContent: 'center', paddingHorizontal: 6 },
  glass: { overflow: 'hidden', borderWidth: 1, borderColor: colors.yellow2, borderRadius: COMPLETE_BUTTON_HEIGHT / 2 },
  face: {
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    borderWidth: 1,
    borderColor: withAlpha(colors.white, 0.7),
    borderRadius: 22,
    backgroundColor: colors.yellow2,
  },
});
