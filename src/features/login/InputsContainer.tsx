import type { ComponentProps } from 'react';
import Animated from 'react-native-reanimated';

import { layoutTransition } from '@/platform/layoutTransition';

/** Sign-in pages move to their next size without a jump. */
export const pageTransition = layoutTransition?.springify().damping(30).stiffness(100).mass(1);

/** Holds fields that move when an error shows above them. */
export function InputsContainer(props: ComponentProps<typeof Animated.View>) {
  return <Animated.View layout={pageTransition} {...props} />;
}
