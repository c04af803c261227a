import { StyleSheet, View } from 'react-native';

import { I18n } from '@/localisation/I18n';
import { WebPage } from '@/platform/webPage';
import { captureException } from '@/utils/analytics';

interface Props {
  /** The link that the video host gives to share: its player's address is made of it. */
  url?: string | null;
  /** Where failures are reported: "-error" and "-http-error" are added. */
  location: string;
}

/** A film that a coach recorded, in the player of its host. */
export function CoachVideo({ url, location }: Props) {
  if (!url) return null;
  return (
    <View style={styles.frame}>
      <WebPage
        address={url.replace('/share/', '/embed/')}
        title={I18n.t('coachingClient.exerciseForm.coachsWords')}
        onError={(error) => captureException(error, `${location}-error`)}
        onHttpError={(error) => captureException(error, `${location}-http-error`)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { width: '100%', aspectRatio: 16 / 9, borderRadius: 12, overflow: 'hidden', backgroundColor: '#F5F3FF' },
});
