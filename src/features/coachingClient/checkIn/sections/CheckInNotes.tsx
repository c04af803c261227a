import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/text/Text';
import { MultilineInput } from '@/features/measurementTracker/MultilineInput';
import { I18n } from '@/localisation/I18n';
import { CheckInInputLabel } from './CheckInInputLabel';
import { CheckInPictures } from './CheckInPictures';
import { getCheckInInputProps } from './checkInInput';

export function CheckInNotes() {
  const noteLabel = I18n.t('coachingClient.checkIn.notesLabel');
  return (
    <View style={styles.blocks}>
      <View style={styles.block}>
        <CheckInInputLabel>{I18n.t('coachingClient.checkIn.notesPicturesLabel')}</CheckInInputLabel>
        <Text look="body">{I18n.t('coachingClient.checkIn.notesPicturesDescription')}</Text>
        <CheckInPictures />
      </View>
      <View style={styles.block}>
        <CheckInInputLabel>{noteLabel}</CheckInInputLabel>
        <Text look="body">{I18n.t('coachingClient.checkIn.notesDescription')}</Text>
        <MultilineInput {...getCheckInInputProps('note')} accessibilityLabel={noteLabel} numberOfLines={3} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  blocks: { gap: 22 },
  block: { gap: 9 },
});
