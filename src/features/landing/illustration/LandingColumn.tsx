import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';

import { thumbnailHorizontalMargin, thumbnailWidth } from './wallLayout';

interface Props {
  children: ReactNode;
  /** How far down it starts. */
  offset?: number;
  /** How far it sways from its place and back, for ever. */
  drift: number;
}

export function LandingColumn({ children, offset = 0, drift }: Props) {
  // A CSS animation costs the scripts nothing.
  const swaying = {
    animationName: { from: { transform: [{ translateY: 0 }] }, to: { transform: [{ translateY: drift }] } },
    animationDuration: '5s',
    animationIterationCount: 'infinite',
    animationDirection: 'alternate',
    animationTimingFunction: 'ease-in-out',
  } as const;
  return <Animated.View style={[styles.column, { marginTop: offset }, swaying]}>{children}</Animated.View>;
}

const styles = StyleSheet.create({
  column: { width: thumbnailWidth, marginHorizontal: thumbnailHorizontalMargin },
});
