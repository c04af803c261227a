import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/text/Text';
import { titleFont } from '@/components/theme/fonts';
import { I18n } from '@/localisation/I18n';

export const FeedbackFromCoachTag = () => (
  <View style={styles.pill}>
    <Text look="body" color="#818CF8" numberOfLines={1} style={styles.label}>
      {I18n.t('coachingClient.exerciseForm.feedbackFromCoach')}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  pill: {
    alignSelf: 'flex-start',
    height: 20,
    justifyContent: 'center',
    paddingHorizontal: 8,
    borderRadius: 10,
    backgroundColor: '#EEF2FF',
  },
  label: { fontFamily: titleFont.regular, lineHeight: 18 },
});
