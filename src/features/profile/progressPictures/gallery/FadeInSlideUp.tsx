import type { ReactNode } from 'react';
import Animated from 'react-native-reanimated';

import { useREAppearanceAnimation } from '@/components/animations/useREAppearanceAnimation';

interface Props {
  /** In milliseconds. */
  delay?: number;
  children: ReactNode;
}

export function FadeInSlideUp({ delay = 0, children }: Props) {
  const { styles } = useREAppearanceAnimation({
    direction: 'vertical',
    startsAutomatically: true,
    animationDelay: delay,
  });
  return <Animated.View style={styles}>{children}</Animated.View>;
}
