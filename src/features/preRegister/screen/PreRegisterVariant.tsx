import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { SafeAreaView } from 'react-native-safe-area-context';

import { customSlideInDown } from '@/components/animations/customSlideInDown';
import { Gradient } from '@/components/decoration/Gradient';
import { Text } from '@/components/text/Text';
import { withAlpha } from '@/components/theme/colorMath';
import colors from '@/components/theme/colors';
import {
  isTablet,
  isXLHeight,
  isXXLHeight,
  isXXXLHeight,
  notchOffset,
  viewportHeight,
  viewportWidth,
} from '@/components/theme/metrics';
import { I18n } from '@/localisation/I18n';
import { FeaturedBy } from '../featuredBy/FeaturedBy';
import { GAP, MARGIN_HORIZONTAL, MAX_WIDTH, PADDING_TOP } from '../pageLayout';
import { Testimonials } from '../testimonials/Testimonials';
import { ButtonWithGradientBackground } from './ButtonWithGradientBackground';
import { PreRegisterActions } from './PreRegisterActions';
import { useAnimation } from './useAnimation';

/**
 * Content of the page. The sign-up button floats at the bottom of the screen until the page is scrolled to the button's own
 * place. To find that place, the layout of its containers is measured. Once the page is scrolled, its upper edge fades to white.
 */
export function PreRegisterVariant() {
  const { scrollHandler, containerLayout, buttonsLayout, animatedStyles } = useAnimation();

  return (
    <>
      <Animated.ScrollView showsVerticalScrollIndicator={false} scrollEventThrottle={16} onScroll={scrollHandler}>
        <SafeAreaView edges={['bottom']} style={styles.column}>
          <View style={styles.content} onLayout={containerLayout}>
            <Animated.View entering={customSlideInDown().delay(100)}>
              <Text look="hero" size={isXLHeight ? 34 : 30} align="center" role="heading" style={styles.title}>
                {I18n.t('preRegister.noCC.titleVariantAlternative')}
              </Text>
            </Animated.View>
            <Testimonials />
            <FeaturedBy showTitle={isXXXLHeight} />
            <View style={styles.actions} onLayout={buttonsLayout}>
              <PreRegisterActions
                animationDelay={200}
                renderSignUpButton={(button) => (
                  <ButtonWithGradientBackground animatedStyles={animatedStyles}>{button}</ButtonWithGradientBackground>
                )}
              />
            </View>
          </View>
        </SafeAreaView>
      </Animated.ScrollView>
      <Animated.View pointerEvents="none" style={[styles.topFade, animatedStyles.topGradientStyle]}>
        <Gradient colors={[colors.white, withAlpha(colors.white, 0)]} />
      </Animated.View>
    </>
  );
}

const styles = StyleSheet.create({
  column: {
    flexGrow: 1,
    alignItems: 'center',
    minHeight: viewportHeight,
    marginHorizontal: MARGIN_HORIZONTAL,
    paddingTop: PADDING_TOP,
    paddingBottom: isXLHeight ? 50 : 25,
  },
  content: {
    flexGrow: 1,
    justifyContent: 'space-between',
    gap: GAP,
    width: '100%',
    maxWidth: MAX_WIDTH,
    // On tablets the blocks are spread over the height of the screen, on large ones over 657 points.
    height: isTablet ? viewportHeight : undefined,
    maxHeight: isTablet && isXXLHeight ? 657 : undefined,
  },
  title: { lineHeight: isXLHeight ? 41 : 36, letterSpacing: -0.4, textTransform: 'capitalize' },
  actions: { marginTop: 30 },
  topFade: { position: 'absolute', top: 0, left: 0, width: viewportWidth, height: 120 + notchOffset },
});
