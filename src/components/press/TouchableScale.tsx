import { createContext, useContext, type ReactNode } from 'react';
import { Pressable, type GestureResponderEvent, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';
import Animated, {
  Easing,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
  withTiming,
  type EasingFunction,
} from 'react-native-reanimated';

import { bouncySpring } from '../animations/bouncySpring';

interface Props extends Omit<PressableProps, 'style' | 'children'> {
  /** Scale of the content while pressed; 1 keeps the size. */
  activeScale?: number;
  /** Opacity while pressed. */
  activeOpacity?: number;
  animType?: 'timing' | 'spring';
  animProps?: { duration?: number; easing?: EasingFunction; speed?: number; bounciness?: number };
  /** The touch target. */
  containerStyle?: StyleProp<ViewStyle>;
  /** The body that shrinks. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

const PRESS_IN = { duration: 200, speed: 16, bounciness: 7 };
const PRESS_OUT = { duration: 120, speed: 18, bounciness: 5 };

/** A browser allows no button within a button: a heart on a pressable card is a plain press target there. */
const InsidePressable = createContext(false);

/** The press target of nearly every card, chip and button: it shrinks under the finger. */
export function TouchableScale({
  activeScale = 0.92,
  activeOpacity = 1,
  animType = 'timing',
  animProps,
  containerStyle,
  style,
  onPressIn,
  onPressOut,
  children,
  ...touchTarget
}: Props) {
  const isInsidePressable = useContext(InsidePressable);
  const pressed = useSharedValue(0);

  const animateTo = (target: 0 | 1) => {
    const { duration, easing, speed, bounciness } = {
      easing: Easing.out(Easing.cubic),
      ...(target === 1 ? PRESS_IN : PRESS_OUT),
      ...animProps,
    };
    pressed.set(
      animType === 'spring'
        ? withSpring(target, bouncySpring(speed, bounciness))
        : withTiming(target, { duration, easing }),
    );
  };

  const animatedStyle = useAnimatedStyle(() => ({
    opacity: interpolate(pressed.get(), [0, 1], [1, activeOpacity]),
    transform: [{ scale: interpolate(pressed.get(), [0, 1], [1, activeScale]) }],
  }));

  return (
    <Pressable
      accessibilityRole={isInsidePressable ? undefined : 'button'}
      {...touchTarget}
      style={containerStyle}
      onPressIn={(event: GestureResponderEvent) => {
        animateTo(1);
        onPressIn?.(event);
      }}
      onPressOut={(event: GestureResponderEvent) => {
        animateTo(0);
        onPressOut?.(event);
      }}
    >
      <InsidePressable value>
        <Animated.View style={[style, animatedStyle]}>{children}</Animated.View>
      </InsidePressable>
    </Pressable>
  );
}
