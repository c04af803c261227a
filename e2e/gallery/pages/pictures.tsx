import { StyleSheet } from 'react-native';

import { FadeInImage } from '@/components/images/FadeInImage';
import { Loader } from '@/components/loaders/Loader';
import colors from '@/components/theme/colors';
import { Section, State } from '../Section';

const picture = { uri: '/media/articles/article-first-push-up.webp' };
const missing = { uri: '/no-such-picture.jpg' };

export function Pictures() {
  return (
    <>
      <Section title="FadeInImage" note="Fades in once loaded; one that fails gives way to the error picture.">
        <State name="loaded">
          <FadeInImage source={picture} style={styles.picture} />
        </State>
        <State name="from 1.4 to its size">
          <FadeInImage source={picture} initialZoom={1.4} zoomDuration={1500} style={styles.picture} />
        </State>
        <State name="failed">
          <FadeInImage source={missing} style={styles.picture} />
        </State>
        <State name="no source">
          <FadeInImage style={styles.picture} />
        </State>
      </Section>
      <Section title="Loader">
        <State name="small">
          <Loader size="small" color={colors.v2.purple} />
        </State>
        <State name="large">
          <Loader color={colors.v2.purple} />
        </State>
        <State name="with a dot">
          <Loader color={colors.v2.purple} showDot />
        </State>
        {/* Without a type, `Loader` takes "Arc" on iOS and another spinner elsewhere. An empty type shows the platform's own. */}
        <State name="Arc (iOS)">
          <Loader color={colors.v2.purple} type="Arc" />
        </State>
        <State name="platform's own">
          <Loader color={colors.v2.purple} type="" />
        </State>
      </Section>
    </>
  );
}

const styles = StyleSheet.create({
  picture: { width: 149, height: 112, borderRadius: 16, overflow: 'hidden', backgroundColor: colors.v2.pinkUltraLight },
});
