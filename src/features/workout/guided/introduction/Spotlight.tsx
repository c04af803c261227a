import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, type SharedValue } from 'react-native-reanimated';

import { viewportHeight } from '@/components/theme/metrics';
import { commonStyles } from '@/components/theme/styles/commonStyles';
import { finalRight, finalY } from './spotlightPlace';

interface Props {
  /** The diameter of the hole. */
  size: SharedValue<number>;
  color: string;
}

/** Reaches every corner of the window. */
const DIMMING = 2 * viewportHeight;

/** Dims the screen but for a round hole over the menu button: the dimming is the hole's own border. */
export function Spotlight({ size, color }: Props) {
  const hole = useAnimatedStyle(() => {
    const outerSize = Math.max(size.get(), 0) + 2 * DIMMING;
    return { right: finalRight - outerSize / 2, top: finalY - outerSize / 2, width: outerSize, height: outerSize };
  });
  return (
    <View style={[commonStyles.absoluteFill, styles.window]}>
      <Animated.View style={[styles.dimming, { borderColor: color }, hole]} />
    </View>
  );
}

const styles = StyleSheet.create({
  window: { overflow: 'hidden' },
  dimming: { position: 'absolute', borderWidth: DIMMING, borderRadius: 2 * DIMMING },
});
