import Animated from 'react-native-reanimated';

import { scaleIntoView } from '@/components/animations/intoView';
import { CheckMark } from '@/components/icons/CheckMark';
import { WITHIN_GOAL_COLORS } from './goalRules';
import { IconButton } from './IconButton';

interface Props {
  /** The diameter. */
  size?: number;
  /** Grows into view this long after it first shows, in milliseconds; at once without it. */
  delay?: number;
}

/** Marks a reached goal. */
export function GoalCheckMark({ size = 20, delay }: Props) {
  return (
    <Animated.View testID="goal-reached" style={delay === undefined ? undefined : scaleIntoView({ delay })}>
      <IconButton
        icon={<CheckMark width={size * 0.55} height={size * 0.4} />}
        containerSize={size}
        gradientColors={WITHIN_GOAL_COLORS.slice(0, 2)}
      />
    </Animated.View>
  );
}
