import { LinearTransition } from 'react-native-reanimated';

/** For what grows and shrinks: `<Animated.View layout={layoutTransition}>`. */
export const layoutTransition: typeof LinearTransition | undefined = LinearTransition;
