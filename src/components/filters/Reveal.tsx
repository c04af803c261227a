import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';

/** Fades and slides its content in from the side while there is something to filter, and out again. */
export function Reveal({ isShown, children }: { isShown: boolean; children: ReactNode }) {
  return (
    <Animated.View
      pointerEvents={isShown ? 'box-none' : 'none'}
      aria-hidden={!isShown}
      style={[styles.moving, isShown ? styles.shown : styles.hidden]}
    >
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  moving: {
    transitionProperty: ['opacity', 'transform'],
    transitionDuration: 260,
    transitionTimingFunction: 'ease-out',
  } as object,
  shown: { opacity: 1, transform: [{ translateX: 0 }] },
  hidden: { opacity: 0, transform: [{ translateX: 30 }] },
});
