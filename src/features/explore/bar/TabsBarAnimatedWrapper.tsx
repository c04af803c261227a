import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { interpolate, useAnimatedStyle, type SharedValue } from 'react-native-reanimated';

import { Gradient } from '../../../components/decoration/Gradient';
import { BlurWrapper } from '../../../components/press/BlurWrapper';
import { withAlpha } from '../../../components/theme/colorMath';
import colors from '../../../components/theme/colors';
import { shadows } from '../../../components/theme/shadows';
import { commonStyles } from '../../../components/theme/styles/commonStyles';
import { TAB_BAR_HEIGHT } from '../../../components/theme/styles/exploreLayoutStyles';

interface Props {
  children: ReactNode;
  animatedScrollValue: SharedValue<number>;
  /** Of what stands above the bar; 0 without it. */
  headerHeight: number;
  /** Moves the bar up, towards the header. */
  shift?: number;
}

/** Carries the tabs up with the page and pins them at the top, on a ground that fades in just before. */
export function TabsBarAnimatedWrapper({ children, animatedScrollValue, headerHeight, shift = 0 }: Props) {
  const { container, background, gradient } = useAnimations(animatedScrollValue, headerHeight, shift);
  return (
    <Animated.View pointerEvents="box-none" style={[styles.container, { top: headerHeight + shift }, container]}>
      <Animated.View pointerEvents="none" style={[commonStyles.absoluteFill, styles.ground, background]}>
        <BlurWrapper style={commonStyles.absoluteFill} blurStyle={styles.frosted} fallbackStyle={styles.opaque} />
      </Animated.View>
      <Animated.View pointerEvents="none" style={[styles.shadow, gradient]}>
        <Gradient colors={SHADOW} />
      </Animated.View>
      <View pointerEvents="box-none" style={styles.content}>
        {children}
      </View>
    </Animated.View>
  );
}

const FADE_DISTANCE = 100;

function useAnimations(scroll: SharedValue<number>, headerHeight: number, shift: number) {
  const end = headerHeight + shift;
  const pinned = (offset: number) => {
    'worklet';
    return headerHeight ? interpolate(offset, [end - FADE_DISTANCE, end], [0, 1], 'clamp') : 1;
  };
  const container = useAnimatedStyle(() => ({
    transform: [{ translateY: headerHeight ? interpolate(scroll.get(), [0, end], [0, -end], 'clamp') : 0 }],
  }));
  const background = useAnimatedStyle(() => {
    const share = pinned(scroll.get());
    return { opacity: share, borderRadius: 20 * (1 - share), transform: [{ scaleX: 0.8 + 0.2 * share }] };
  });
  const gradient = useAnimatedStyle(() => ({ opacity: pinned(scroll.get()) }));
  return { container, background, gradient };
}

const SHADOW = [withAlpha(colors.v2.black3, 0.06), withAlpha(colors.v2.black3, 0)] as const;

const styles = StyleSheet.create({
  container: { position: 'absolute', right: 0, left: 0, height: TAB_BAR_HEIGHT },
  content: { flex: 1, justifyContent: 'flex-end' },
  ground: { overflow: 'hidden', boxShadow: shadows.card },
  frosted: { backgroundColor: withAlpha(colors.white, 0.7) },
  opaque: { backgroundColor: withAlpha(colors.white, 0.97) },
  shadow: { position: 'absolute', top: TAB_BAR_HEIGHT, right: 0, left: 0, height: 10 },
});
