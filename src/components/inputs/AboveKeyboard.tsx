import { useEffect, useRef, type ReactNode } from 'react';
import { Keyboard, View, type KeyboardEvent, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { isIOS } from '../../utils/os';

interface Props {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** Stays free between the content and the keyboard. */
  gap?: number;
}

const MOVE = { duration: 220 };

/** Moves its content up by as much as the keyboard would cover of it. */
export function AboveKeyboard({ children, style, gap = 0 }: Props) {
  // It stays in place and tells where the content belongs.
  const place = useRef<View>(null);
  const lift = useSharedValue(0);

  useEffect(() => {
    const rise = ({ endCoordinates }: KeyboardEvent) =>
      place.current?.measureInWindow((_x, y, _width, height) => {
        lift.set(withTiming(Math.max(0, y + height + gap - endCoordinates.screenY), MOVE));
      });
    const sink = () => lift.set(withTiming(0, MOVE));
    // Android tells only afterwards.
    const listeners = [
      Keyboard.addListener(isIOS ? 'keyboardWillShow' : 'keyboardDidShow', rise),
      Keyboard.addListener(isIOS ? 'keyboardWillHide' : 'keyboardDidHide', sink),
    ];
    return () => listeners.forEach((listener) => listener.remove());
  }, [gap, lift]);

  const lifted = useAnimatedStyle(() => ({ transform: [{ translateY: -lift.get() }] }));

  return (
    <View ref={place} collapsable={false} style={style}>
      <Animated.View style={lifted}>{children}</Animated.View>
    </View>
  );
}
