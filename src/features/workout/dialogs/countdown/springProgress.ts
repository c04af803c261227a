import type { WithSpringConfig } from 'react-native-reanimated';

import { springAt } from '@/components/animations/intoView';

/** How far a spring has come, from 0 to 1 and past it, so long after it was let go. */
export function springProgress(milliseconds: number, { stiffness = 100, damping = 10 }: WithSpringConfig): number {
  'worklet';
  return milliseconds <= 0 ? 0 : springAt(milliseconds / 1000, { damping, stiffness });
}
