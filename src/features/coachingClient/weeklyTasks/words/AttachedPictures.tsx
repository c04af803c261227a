import { StyleSheet, View } from 'react-native';

import { ProtectedImage } from '@/components/pictures/ProtectedImage';
import { TouchableScale } from '@/components/press/TouchableScale';
import { Text } from '@/components/text/Text';
import { I18n } from '@/localisation/I18n';
import type { CoachingNote } from '../tasks/exerciseFormTask';
import { useOpenPictures } from '../../useOpenPictures';

export function AttachedPictures({ pictures }: { pictures: CoachingNote['pictures'] }) {
  const openPictures = useOpenPictures();
  const title = I18n.t('global.attachedPictures');
  const urls = pictures.map(({ picture }) => picture.url);
  return (
    <View style={styles.block}>
      <Text look="overline" color="#94A3B8">
        {title}
      </Text>
      <View style={styles.row}>
        {pictures.map(({ picture }, index) => (
          <TouchableScale
            key={picture.id}
            accessibilityLabel={`${title} ${index + 1}`}
            disabled={!picture.url}
            onPress={() => openPictures(urls, { first: index })}
          >
            <ProtectedImage
              source={{ uri: picture.url ?? undefined }}
              accessibilityLabel={`${title} ${index + 1}`}
              style={styles.picture}
            />
          </TouchableScale>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 10 },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  picture: { width: 50, height: 50, borderRadius: 6, backgroundColor: '#F5F3FF' },
});
