import type { WithSpringConfig } from 'react-native-reanimated';

/** How far a spring has come, from 0 to 1 and past it, so long after it was let go. */
export function springProgress(milliseconds: number, { stiffness = 100, damping = 10 }: WithSpringConfig): number {
  'worklet';
  if (milliseconds <= 0) return 0;
  const seconds = milliseconds / 1000;
  const decay = damping / 2;
  const swing = Math.sqrt(Math.max(stiffness - decay ** 2, 1e-6));
  return 1 - Math.exp(-decay * seconds) * (Math.cos(swing * seconds) + (decay / swing) * Math.sin(swing * seconds));
}
