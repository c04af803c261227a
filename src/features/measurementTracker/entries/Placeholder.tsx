import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { slideIntoView } from '@/components/animations/intoView';
import { FadeInImage } from '@/components/images/FadeInImage';
import { Text } from '@/components/text/Text';
import { I18n } from '@/localisation/I18n';

const NO_ENTRIES: number = require('@/static/measurementTracker/no-entries.webp');

const comeIn = (delay: number) => slideIntoView({ direction: 'horizontal', delay });

export const Placeholder = () => (
  <View style={styles.placeholder}>
    <Animated.View style={comeIn(280)}>
      <FadeInImage source={NO_ENTRIES} style={styles.picture} />
    </Animated.View>
    <Animated.View style={comeIn(340)}>
      <Text look="subtitle" align="center">
        {I18n.t('measurementTracker.entries.placeholder1')}
      </Text>
    </Animated.View>
    <Animated.View style={comeIn(400)}>
      <Text look="body" align="center">
        {I18n.t('measurementTracker.entries.placeholder2')}
      </Text>
    </Animated.View>
  </View>
);

const styles = StyleSheet.create({
  placeholder: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 6, paddingTop: 80 },
  picture: { width: 216, aspectRatio: 4 / 3, marginBottom: 16 },
});
