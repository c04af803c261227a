import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { scaleIntoView } from '@/components/animations/intoView';
import { isXLHeight, viewportWidth } from '@/components/theme/metrics';
import { I18n } from '@/localisation/I18n';
import { List } from './List';
import { pressLogos } from './pressLogos';
import { TitleWithDots } from './TitleWithDots';

/** The magazines that wrote about the app, in an endless row. */
export function FeaturedBy({ showTitle = true }: { showTitle?: boolean }) {
  const title = I18n.t('preRegister.featuredBy');
  return (
    <View style={styles.column}>
      {showTitle ? (
        <Animated.View style={[styles.title, scaleIntoView({ delay: 200 })]}>
          <TitleWithDots>{title}</TitleWithDots>
        </Animated.View>
      ) : null}
      <View
        accessible
        role="img"
        accessibilityLabel={`${title}: ${pressLogos.map(({ name }) => name).join(', ')}`}
        style={styles.line}
      >
        <List list={pressLogos} itemHeight={30} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  title: { marginBottom: isXLHeight ? 20 : 10 },
  line: { width: viewportWidth, marginVertical: 20 },
});
