import { useAnimatedStyle, withDelay, withSpring, withTiming } from 'react-native-reanimated';

import { useHintSteps } from './hintSteps';

export function useGuidedModeTooltipAnimations() {
  const { activeStep, ...steps } = useHintSteps();
  return {
    ...steps,
    containerAnimatedStyles: useAnimatedStyle(() => ({
      opacity: withTiming(activeStep.get() === 1 ? 1 : 0, { duration: 400 }),
    })),
    tooltipAnimatedStyles: useAnimatedStyle(() => {
      const step = activeStep.get();
      if (step === 0) return { opacity: 0, transform: [{ scale: 0.8 }] };
      return step === 1
        ? {
            opacity: withDelay(200, withTiming(1, { duration: 200 })),
            transform: [{ scale: withDelay(200, withSpring(1)) }],
          }
        : { opacity: withTiming(0, { duration: 200 }), transform: [{ scale: withTiming(0.5, { duration: 110 }) }] };
    }),
  };
}
