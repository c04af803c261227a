import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue } from 'react-native-reanimated';
import Svg, { Path } from 'react-native-svg';

import { FadeInImage } from '@/components/images/FadeInImage';
import { Text } from '@/components/text/Text';
import colors from '@/components/theme/colors';
import { onboardingQuoteFont } from '@/components/theme/fonts';
import { isTablet, viewportWidth } from '@/components/theme/metrics';
import { dropShadow } from '@/components/theme/shadows';
import { commonStyles } from '@/components/theme/styles/commonStyles';
import { isAndroid } from '@/utils/os';
import { MARGIN_HORIZONTAL, MAX_WIDTH } from '../pageLayout';
import type { TestimonialEntry } from './testimonialsVariant';
import { useAnimations } from './testimonialMotion';

interface Props {
  item: TestimonialEntry;
  index: number;
  numberOfCards: number;
  position: SharedValue<number>;
  imageWidth: number;
  /** Distance between the centres of the picture in the middle and of the one beside it. */
  shift: number;
  contentWidth: number;
}

export function TestimonialSwiperItem({ item, imageWidth, ...place }: Props) {
  const { imageStyles, textContainerStyles } = useAnimations(place);
  return (
    <View pointerEvents="none" style={[commonStyles.absoluteFill, styles.card]}>
      <Animated.View style={[styles.frame, { width: imageWidth }, imageStyles]}>
        <FadeInImage source={item.image} style={styles.picture} />
      </Animated.View>
      <Animated.View style={[styles.words, textContainerStyles]}>
        <QuoteMark />
        <Text look="lead" size={17} weight="bold" style={styles.name}>
          {item.name}
        </Text>
        <Text look="lead" size={isAndroid ? 15 : 16} color={colors.v2.black4} align="center" style={styles.comment}>
          {item.comment}
        </Text>
      </Animated.View>
    </View>
  );
}

const QuoteMark = () => (
  <Svg width={64} height={48} viewBox="0 0 64 48" style={styles.quoteMark}>
    <Path
      d="M0 48V30C0 13 8 3 24 0L27 7C19 10 15 15 15 22H27V48ZM36 48V30C36 13 44 3 60 0L63 7C55 10 51 15 51 22H63V48Z"
      fill={colors.v2.purple}
      fillOpacity={0.1}
    />
  </Svg>
);

const RADIUS = 22;
const COLUMN_WIDTH = Math.min(MAX_WIDTH, viewportWidth - 2 * MARGIN_HORIZONTAL);

const styles = StyleSheet.create({
  card: { alignItems: 'center', paddingTop: 20 },
  frame: {
    aspectRatio: 0.83,
    borderRadius: RADIUS,
    backgroundColor: colors.white,
    boxShadow: dropShadow(8, 20, colors.v2.purpleDark, 0.2),
  },
  picture: { width: '100%', height: '100%', borderRadius: RADIUS, overflow: 'hidden' },
  words: {
    alignItems: 'center',
    // For looks only: the quote is a little wider than the page's column on phones, and narrower on tablets.
    width: COLUMN_WIDTH + (isTablet ? -15 : 10),
    marginTop: 40,
  },
  quoteMark: { position: 'absolute', top: -6 },
  name: { textTransform: 'capitalize' },
  comment: { marginTop: 6, fontFamily: onboardingQuoteFont.regular },
});
