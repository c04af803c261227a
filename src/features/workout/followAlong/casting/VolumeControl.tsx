import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming, Easing } from 'react-native-reanimated';
import { useEffect } from 'react';

import { Gradient } from '@/components/decoration/Gradient';
import { Icon } from '@/components/icons/Icon';
import { TouchableScale } from '@/components/press/TouchableScale';
import { withAlpha } from '@/components/theme/colorMath';
import colors from '@/components/theme/colors';
import { commonStyles } from '@/components/theme/styles/commonStyles';
import { I18n } from '@/localisation/I18n';

interface Props {
  /** From 0 to 1. */
  videoVolume: number;
  onPressIncreaseVolume: () => void;
  onPressDecreaseVolume: () => void;
}

const HEIGHT = 200;
const RIM = [withAlpha(colors.white, 0.12), withAlpha(colors.white, 0), withAlpha(colors.black, 0), withAlpha(colors.black, 0.3)];
const FACE = ['#1B1B1B', '#2A2A2A'];

/** Shows the television's volume. A press on the upper half makes it louder, a press on the lower half softer. */
export function VolumeControl({ videoVolume, onPressIncreaseVolume, onPressDecreaseVolume }: Props) {
  const offset = useSharedValue(HEIGHT);
  useEffect(() => {
    offset.set(withTiming(HEIGHT * (1 - videoVolume), { duration: 200, easing: Easing.linear }));
  }, [offset, videoVolume]);
  const band = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }));

  return (
    <View style={styles.rim}>
      <Gradient colors={RIM} style={styles.rimShape} />
      <View style={styles.face}>
        <Gradient colors={FACE} />
        <Animated.View style={[commonStyles.absoluteFill, styles.band, band]} />
        <Icon name="plus" size={18} color={colors.white} />
        <Icon name="sound" size={20} color={colors.white} />
        <Icon name="minus" size={18} color={colors.white} />
      </View>
      <View style={commonStyles.absoluteFill}>
        <TouchableScale
          accessibilityLabel={I18n.t('followAlong.louder')}
          onPress={onPressIncreaseVolume}
          containerStyle={styles.half}
        />
        <TouchableScale
          accessibilityLabel={I18n.t('followAlong.softer')}
          onPress={onPressDecreaseVolume}
          containerStyle={styles.half}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  rim: { width: 60, height: HEIGHT, padding: 1 },
  rimShape: { borderRadius: 14 },
  face: { flex: 1, alignItems: 'center', justifyContent: 'space-evenly', overflow: 'hidden', borderRadius: 13 },
  band: { backgroundColor: withAlpha(colors.white, 0.09) },
  half: { flex: 1 },
});
