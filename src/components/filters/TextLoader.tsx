import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';

import { AnimatedText } from '../text/Text';

const STAGGER_MS = 200;

/** Fades in over 150 ms, stays 400, fades out over 150 and rests 600. */
const pulse = {
  animationName: {
    '0%': { opacity: 0 },
    '11.5%': { opacity: 1 },
    '42.3%': { opacity: 1 },
    '53.8%': { opacity: 0 },
    '100%': { opacity: 0 },
  },
  animationDuration: 1300,
  animationIterationCount: 'infinite',
  animationTimingFunction: 'linear',
} as const;

/** Three dots that pulse in turn. */
export function TextLoader({ textStyle }: { textStyle?: StyleProp<TextStyle> }) {
  return (
    <View style={styles.dots}>
      {[0, 1, 2].map((dot) => (
        <AnimatedText look="inherit" key={dot} style={[textStyle, styles.dot, pulse, { animationDelay: dot * STAGGER_MS }]}>
          .
        </AnimatedText>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  dots: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  dot: { opacity: 0 },
});
