import { type ReactNode, useEffect } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated, { Easing, interpolate, useAnimatedStyle, useSharedValue, withSpring, withTiming } from 'react-native-reanimated';

import { Text } from '@/components/text/Text';
import { isMWidth, TABBAR_HEIGHT } from '@/components/theme/metrics';

interface Props {
  icon: ReactNode;
  title: string;
  color: string;
  focused: boolean;
  onPress: () => void;
  onLongPress: () => void;
  testID: string;
}

const ICON_WINDOW_HEIGHT = 50;
const TITLE_WINDOW_HEIGHT = TABBAR_HEIGHT / 2;
const DOT_START = 45;
const DOT_REST = 17;

/** Chosen, the icon leaves through the top of a tilted window and the title comes in through another. */
export function Tab({ icon, title, color, focused, onPress, onLongPress, testID }: Props) {
  const focus = useSharedValue(focused ? 1 : 0);
  useEffect(() => {
    focus.set(
      focused
        ? withSpring(1, { damping: 16, stiffness: 170, mass: 0.8 })
        : withTiming(0, { duration: 220, easing: Easing.out(Easing.cubic) }),
    );
  }, [focus, focused]);

  const iconStyle = useAnimatedStyle(() => ({
    opacity: interpolate(focus.get(), [0, 0.7], [1, 0], 'clamp'),
    transform: [{ rotate: '10deg' }, { translateY: interpolate(focus.get(), [0, 1], [0, -ICON_WINDOW_HEIGHT]) }],
  }));
  const titleStyle = useAnimatedStyle(() => ({
    opacity: interpolate(focus.get(), [0, 0.4], [0, 1], 'clamp'),
    transform: [{ rotate: '20deg' }, { translateY: interpolate(focus.get(), [0, 1], [TITLE_WINDOW_HEIGHT, 0]) }],
  }));
  const dotStyle = useAnimatedStyle(() => ({
    opacity: interpolate(focus.get(), [0, 0.4], [0, 1], 'clamp'),
    transform: [{ translateY: interpolate(focus.get(), [0, 1], [DOT_START, DOT_REST]) }],
  }));

  return (
    <Pressable
      accessibilityRole="tab"
      accessibilityLabel={title}
      aria-selected={focused}
      testID={testID}
      onPress={onPress}
      onLongPress={onLongPress}
      style={styles.tab}
    >
      <View style={styles.titleWindow}>
        <Animated.View style={titleStyle}>
          <Text look="body" weight="bold" numberOfLines={1} maxFontSizeMultiplier={isMWidth ? 1.2 : 1.05} style={{ color }}>
            {title}
          </Text>
        </Animated.View>
      </View>
      <Animated.View style={[styles.dot, { backgroundColor: color }, dotStyle]} />
      <View style={styles.iconWindow}>
        <Animated.View style={iconStyle}>{icon}</Animated.View>
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  titleWindow: {
    position: 'absolute',
    width: '120%',
    height: TITLE_WINDOW_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    transform: [{ rotate: '-20deg' }],
  },
  dot: { position: 'absolute', width: 6, height: 6, borderRadius: 3 },
  iconWindow: {
    width: '100%',
    height: ICON_WINDOW_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    transform: [{ rotate: '-10deg' }],
  },
});
