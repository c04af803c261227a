import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { TouchableScale } from '@/components/press/TouchableScale';
import { Text } from '@/components/text/Text';
import colors from '@/components/theme/colors';
import { CONTAINER_SIZES, isLHeight, isLWidth, isTablet } from '@/components/theme/metrics';
import { shadows } from '@/components/theme/shadows';
import { commonStyles } from '@/components/theme/styles/commonStyles';
import { I18n } from '@/localisation/I18n';
import { getFormattedDurationForWorkoutTimers } from '@/utils/durations';

type AnimatedStyle = ComponentProps<typeof Animated.View>['style'];

interface Props {
  /** In seconds. */
  timeRemaining: number;
  /** Shortens the rest by the given milliseconds. */
  onPressRW: (milliseconds: number) => void;
  /** Lengthens the rest by the given milliseconds. */
  onPressFF: (milliseconds: number) => void;
  /** Entrance animations of the button "-10" (`RR`), of the time, and of the button "+10" (`FF`). */
  buttonInterpolations: Record<'RRInterpolation' | 'timerInterpolation' | 'FFInterpolation', AnimatedStyle>;
}

/** Milliseconds that one press takes from the rest or adds to it. */
const STEP = 10_000;

export function RestTimer({ timeRemaining, onPressRW, onPressFF, buttonInterpolations }: Props) {
  return (
    <View style={styles.timer}>
      <Animated.View style={buttonInterpolations.timerInterpolation}>
        <Text look="overline" size={15} align="center" color={colors.v2.black6}>
          {I18n.t('workout.remaining')}
        </Text>
      </Animated.View>
      <View style={styles.row}>
        <StepButton label="-10" animation={buttonInterpolations.RRInterpolation} onPress={() => onPressRW(STEP)} />
        <Animated.View style={buttonInterpolations.timerInterpolation}>
          <Text
            testID="rest-time"
            look="hero"
            size={isLHeight ? 76 : 56}
            align="center"
            color={colors.v2.purpleDark}
            style={styles.time}
          >
            {getFormattedDurationForWorkoutTimers(Math.max(timeRemaining, 0))}
          </Text>
        </Animated.View>
        <StepButton label="+10" animation={buttonInterpolations.FFInterpolation} onPress={() => onPressFF(STEP)} />
      </View>
    </View>
  );
}

function StepButton({ label, animation, onPress }: { label: string; animation: AnimatedStyle; onPress: () => void }) {
  return (
    <Animated.View style={animation}>
      <TouchableScale style={styles.step} onPress={onPress}>
        <Text look="heading" size={isLWidth ? 20 : 18} color={colors.v2.purpleDark}>
          {label}
        </Text>
      </TouchableScale>
    </Animated.View>
  );
}

const STEP_SIZE = isLHeight ? 62 : 52;

const styles = StyleSheet.create({
  timer: { width: isTablet ? CONTAINER_SIZES.L : '100%' },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-evenly' },
  // Keeps the buttons beside the time almost in place when its text gets shorter.
  time: { minWidth: isLHeight ? 190 : 145, fontVariant: ['tabular-nums'] },
  step: {
    width: STEP_SIZE,
    height: STEP_SIZE,
    ...commonStyles.centerContent,
    borderRadius: STEP_SIZE / 2,
    backgroundColor: colors.white,
    boxShadow: shadows.button,
  },
});
