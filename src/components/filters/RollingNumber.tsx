import type { StyleProp, TextStyle } from 'react-native';

import { AnimatedText } from '../text/Text';

interface Props {
  value: number;
  duration: number;
  style?: StyleProp<TextStyle>;
}

const rollIn = {
  animationName: {
    from: { opacity: 0, transform: [{ translateY: 8 }] },
    to: { opacity: 1, transform: [{ translateY: 0 }] },
  },
} as const;

/** A text that rolls to each new number. */
export function RollingNumber({ value, duration, style }: Props) {
  return (
    <AnimatedText look="inherit" key={value} style={[style, rollIn, { animationDuration: duration }]}>
      {value}
    </AnimatedText>
  );
}
