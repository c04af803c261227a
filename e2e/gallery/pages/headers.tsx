import { ScrollView, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';

import Header from '@/components/header/Header';
import type { HeaderMode } from '@/components/header/HeaderButton';
import { headerOffsetHeight } from '@/components/header/headerLayout';
import { Icon } from '@/components/icons/Icon';
import { FadeInImage } from '@/components/images/FadeInImage';
import colors from '@/components/theme/colors';
import { baseHeaderHeight } from '@/components/theme/metrics';
import { HEADER_GRADIENT } from '@/components/theme/styles/screenContainerStyles';
import { I18n } from '@/localisation/I18n';
import { Section, State } from '../Section';

/** The mode "placeholder" only keeps the button's place free. */
const MODES: HeaderMode[] = ['back', 'backPink', 'backWhite', 'closePink', 'closeBlack', 'closeWhite', 'placeholder'];
const leave = () => {};

export function Headers() {
  const scroll = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler((event) => scroll.set(event.contentOffset.y));
  const title = I18n.t('views.profile');
  return (
    <>
      <Section title="Header, scrolled" note="Scroll the page below: band, title and white icon fade in.">
        <View style={styles.phone}>
          <Animated.ScrollView onScroll={onScroll} scrollEventThrottle={16}>
            <FadeInImage source={{ uri: '/media/articles/article-first-push-up.webp' }} style={styles.hero} />
            <View style={styles.page} />
          </Animated.ScrollView>
          <Header mode="closeBlack" title={title} animatedValue={scroll} onPressClose={leave} />
        </View>
      </Section>
      <Section title="Header">
        {MODES.map((mode) => (
          <State key={mode} name={mode} wide>
            <View style={[styles.strip, mode.endsWith('White') && styles.dark]}>
              <Header
                mode={mode}
                title={title}
                titleStyle={mode.endsWith('White') ? undefined : styles.darkTitle}
                onPressClose={leave}
                rightButton={<Icon name="heart" color={mode.endsWith('White') ? colors.white : colors.v2.black3} />}
              />
            </View>
          </State>
        ))}
      </Section>
      <Section title="gradientColors">
        <State name="purple" wide>
          <View style={styles.strip}>
            <Header mode="closeWhite" title={title} gradientAlwaysVisible onPressClose={leave} />
          </View>
        </State>
        {/* Without `onPressClose`, a press goes back to the previous screen. With `confirm`, the header asks first. */}
        <State name="black, confirm" wide>
          <View style={styles.strip}>
            <Header mode="closeWhite" title={title} gradientAlwaysVisible gradientColors="black" confirm />
          </View>
        </State>
        <State name="white fade over a list" wide>
          <View style={styles.strip}>
            <ScrollView>
              <View style={[styles.page, styles.dark]} />
            </ScrollView>
            <Header
              mode="closeBlack"
              title={title}
              titleStyle={styles.darkTitle}
              gradientAlwaysVisible
              gradientColors={HEADER_GRADIENT}
              onPressClose={leave}
            />
          </View>
        </State>
      </Section>
    </>
  );
}

const styles = StyleSheet.create({
  phone: { width: '100%', height: 460, borderRadius: 20, overflow: 'hidden', backgroundColor: colors.white },
  hero: { height: 420, backgroundColor: colors.v2.lightPink2 },
  page: { height: 1200, backgroundColor: colors.v2.purpleLight2 },
  strip: {
    height: headerOffsetHeight + baseHeaderHeight + 10,
    borderRadius: 16,
    overflow: 'hidden',
    backgroundColor: colors.v2.gray4,
  },
  dark: { backgroundColor: colors.v2.purple },
  darkTitle: { color: colors.v2.black3 },
});
