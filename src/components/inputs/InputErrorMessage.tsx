import { StyleSheet, Text } from 'react-native';
import Animated, { Keyframe, type CSSAnimationProperties } from 'react-native-reanimated';

import { withAlpha } from '../theme/colorMath';
import colors from '../theme/colors';
import { baseFont } from '../theme/fonts';

export const errorMessageHeight = 42;

const UNFOLD_MS = 900;

/** Where a spring of mass 1, stiffness 150 and damping 40 stands: browsers play keyframes, but no springs. */
function springAt(share: number): number {
  const seconds = (share * UNFOLD_MS) / 1000;
  const root = Math.sqrt(20 ** 2 - 150);
  const [slow, fast] = [-20 + root, -20 - root];
  return 1 - (slow * Math.exp(fast * seconds) - fast * Math.exp(slow * seconds)) / (slow - fast);
}

const unfolded = (progress: number) => [
  { translateY: -0.25 * errorMessageHeight * (1 - progress) },
  { scaleY: 0.5 + 0.5 * progress },
];

/** As a style: in a browser a keyframe that enters would later take the strip out of the layout. */
const unfold: CSSAnimationProperties = {
  animationName: {
    '0%': { opacity: 0, transform: unfolded(0) },
    '8%': { opacity: 1, transform: unfolded(springAt(0.08)) },
    '20%': { opacity: 1, transform: unfolded(springAt(0.2)) },
    '35%': { opacity: 1, transform: unfolded(springAt(0.35)) },
    '60%': { opacity: 1, transform: unfolded(springAt(0.6)) },
    '100%': { opacity: 1, transform: unfolded(1) },
  },
  animationDuration: UNFOLD_MS,
  animationTimingFunction: 'linear',
};

/** Invisible after 100 ms, when the spring has hardly begun. */
const fold = new Keyframe({
  0: { opacity: 1, transform: unfolded(1) },
  100: { opacity: 0, transform: unfolded(1 - springAt(100 / UNFOLD_MS)) },
}).duration(100);

/** Hangs under the field. */
export function InputErrorMessage({ errorMessage }: { errorMessage: string }) {
  return (
    <Animated.View exiting={fold} style={[styles.strip, unfold]}>
      <Text role="alert" numberOfLines={2} style={styles.text}>
        {errorMessage}
      </Text>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  strip: {
    height: errorMessageHeight,
    justifyContent: 'center',
    marginHorizontal: 16,
    paddingHorizontal: 14,
    borderBottomLeftRadius: 12,
    borderBottomRightRadius: 12,
    backgroundColor: withAlpha(colors.red, 0.15),
  },
  text: { fontFamily: baseFont.bold, fontSize: 11, color: colors.red },
});
