import { StyleSheet } from 'react-native';
import Animated, { FadeInUp } from 'react-native-reanimated';

import { FadeInImage } from '../../../components/images/FadeInImage';
import colors from '../../../components/theme/colors';
import { dropShadow } from '../../../components/theme/shadows';
import { thumbnailHeight, thumbnailWidth } from './wallLayout';

interface Props {
  source: number;
  /** In milliseconds. */
  delay?: number;
}

export function LandingThumbnail({ source, delay = 0 }: Props) {
  return (
    <Animated.View entering={FadeInUp.springify().damping(51).delay(delay)} style={thumbnailStyles.frame}>
      <FadeInImage source={source} style={styles.picture} />
    </Animated.View>
  );
}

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
