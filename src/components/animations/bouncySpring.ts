import type { WithSpringConfig } from 'react-native-reanimated';

/** A spring told by how fast it moves (about 1 to 20) and how far it swings past its end (0 to 20). */
export function bouncySpring(speed: number, bounciness: number): WithSpringConfig {
  'worklet';
  const stiffness = (speed * 1.6) ** 2;
  const dampingRatio = 1 / (1 + bounciness * 0.08);
  return { mass: 1, stiffness, damping: 2 * Math.sqrt(stiffness) * dampingRatio };
}
