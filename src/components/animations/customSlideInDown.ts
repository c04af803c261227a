import { FadeInDown } from 'react-native-reanimated';

import { defaultSpringParameters } from './defaultSpring';

/** `entering={customSlideInDown({ damping: 12 }).delay(450)}` */
export function customSlideInDown(spring: Partial<typeof defaultSpringParameters> = {}) {
  const { mass, damping, stiffness } = { ...defaultSpringParameters, ...spring };
  return FadeInDown.springify().mass(mass).damping(damping).stiffness(stiffness);
}
