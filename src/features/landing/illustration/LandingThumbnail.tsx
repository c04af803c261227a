import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';

import { slideIntoView } from '@/components/animations/intoView';
import { FadeInImage } from '@/components/images/FadeInImage';
import colors from '@/components/theme/colors';
import { dropShadow } from '@/components/theme/shadows';
import { thumbnailHeight, thumbnailWidth } from './wallLayout';

interface Props {
  source: number;
  /** In milliseconds. */
  delay?: number;
}

export function LandingThumbnail({ source, delay = 0 }: Props) {
  return (
    <Animated.View style={[thumbnailStyles.frame, slideIntoView({ translation: -25, delay, spring: SETTLE })]}>
      <FadeInImage source={source} style={styles.picture} />
    </Animated.View>
  );
}

const SETTLE = { damping: 51 };
const RADIUS = 16;

export const thumbnailStyles = StyleSheet.create({
  place: { width: thumbnailWidth, height: thumbnailHeight, marginVertical: 6 },
  frame: {
    width: thumbnailWidth,
    height: thumbnailHeight,
    marginVertical: 6,
    borderRadius: RADIUS,
    boxShadow: dropShadow(6, 16, colors.v2.purpleDark, 0.16),
  },
});

const styles = StyleSheet.create({
  picture: { width: '100%', height: '100%', borderRadius: RADIUS, overflow: 'hidden' },
});
