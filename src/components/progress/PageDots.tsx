import { StyleSheet, View } from 'react-native';
import Animated, { interpolate, useAnimatedStyle, type SharedValue } from 'react-native-reanimated';

import { withAlpha } from '../theme/colorMath';
import colors from '../theme/colors';
import { commonStyles } from '../theme/styles/commonStyles';

interface Props {
  count: number;
  /** How far the carousel has scrolled. */
  offset: SharedValue<number>;
  /** From one card to the next. */
  step: number;
}

/** Under a carousel: which of its cards is in front. */
export function PageDots({ count, ...carousel }: Props) {
  return (
    <View aria-hidden style={styles.row}>
      {Array.from({ length: count }, (_, index) => (
        <Dot key={index} index={index} {...carousel} />
      ))}
    </View>
  );
}

function Dot({ index, offset, step }: Omit<Props, 'count'> & { index: number }) {
  const solid = useAnimatedStyle(() => {
    const distance = Math.abs(offset.get() - index * step) / step;
    return { opacity: interpolate(distance, [0.4, 0.5], [1, 0], 'clamp') };
  });
  return (
    <View style={styles.dot}>
      <Animated.View style={[commonStyles.absoluteFill, styles.solid, solid]} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignSelf: 'center', gap: 8 },
  dot: { width: 7, height: 7, borderRadius: 4, backgroundColor: withAlpha(colors.v2.black3, 0.15) },
  solid: { borderRadius: 4, backgroundColor: colors.v2.black3 },
});
