import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';

import { FadeInImage } from '@/components/images/FadeInImage';
import { AnimatedText, Text } from '@/components/text/Text';
import { withAlpha } from '@/components/theme/colorMath';
import colors from '@/components/theme/colors';
import { titleFont } from '@/components/theme/fonts';
import { commonStyles } from '@/components/theme/styles/commonStyles';
import { I18n } from '@/localisation/I18n';
import { SLIDE_ANIMATION_SPEED, type useAnimatedStyles } from './useAnimatedStyles';

export interface IntroFact {
  key: string;
  label: string;
}

interface Props {
  animatedStyles: ReturnType<typeof useAnimatedStyles>;
  textInfoData: IntroFact[];
  workoutAuthorPicture?: string;
  workoutTitle: string;
}

/** A white layer over the player, on which two groups of texts pass: first "get ready", then the workout's name and facts. */
export function Intro({ animatedStyles, textInfoData, workoutAuthorPicture, workoutTitle }: Props) {
  // When the intro ends, its texts have already left. The empty layer stays a little longer, while the countdown opens over it.
  const fadeOutDelay = SLIDE_ANIMATION_SPEED;
  return (
    <Animated.View
      entering={FadeIn.delay(300)}
      exiting={FadeOut.delay(fadeOutDelay)}
      style={[commonStyles.absoluteFill, styles.layer]}
    >
      <View style={[commonStyles.absoluteFill, commonStyles.centerContent]}>
        <AnimatedText look="hero" adjustsFontSizeToFit numberOfLines={1} style={[styles.title, animatedStyles.title]}>
          {I18n.t('global.getReady')}
        </AnimatedText>
      </View>
      <View style={[commonStyles.absoluteFill, commonStyles.centerContent, styles.column]}>
        <AnimatedText look="hero" align="center" numberOfLines={2} style={[styles.name, animatedStyles.workoutName]}>
          {workoutTitle}
        </AnimatedText>
        <Animated.View style={[styles.facts, animatedStyles.workoutInfo]}>
          {workoutAuthorPicture ? (
            <FadeInImage source={{ uri: workoutAuthorPicture }} style={styles.picture} imageStyle={styles.rounded} />
          ) : null}
          {textInfoData.map(({ key, label }, index) => (
            <Fragment key={key}>
              {index > 0 ? <View style={styles.divider} /> : null}
              <Text look="overline" size={20}>
                {label}
              </Text>
            </Fragment>
          ))}
        </Animated.View>
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  layer: { overflow: 'hidden', backgroundColor: withAlpha(colors.white, 0.92) },
  title: {
    width: '100%',
    fontFamily: titleFont.bold,
    fontSize: 70,
    lineHeight: 92,
    textAlign: 'center',
    textTransform: 'uppercase',
  },
  column: { gap: 24, paddingHorizontal: 24 },
  name: { fontFamily: titleFont.bold, fontSize: 38, lineHeight: 50, textTransform: 'capitalize' },
  facts: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center', rowGap: 8 },
  picture: { width: 46, height: 46, marginRight: 12 },
  rounded: { borderRadius: 12 },
  divider: { width: 1, height: 22, marginHorizontal: 21, backgroundColor: colors.v2.black3 },
});
