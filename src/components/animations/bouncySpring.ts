import type { WithSpringConfig } from 'react-native-reanimated';

/** Spring configuration from a speed (about 1 to 25) and a bounciness (0 to 20: how far it overshoots its end). */
export function bouncySpring(speed: number, bounciness: number): WithSpringConfig {
  'worklet';
  const stiffness = (speed * 1.6) ** 2;
  const dampingRatio = 1 / (1 + bounciness * 0.08);
  return { mass: 1, stiffness, damping: 2 * Math.sqrt(stiffness) * dampingRatio };
}
