import { StyleSheet, View } from 'react-native';

import { FadeInImage } from '@/components/images/FadeInImage';
import { Text } from '@/components/text/Text';
import colors from '@/components/theme/colors';
import { I18n } from '@/localisation/I18n';
import type { FollowAlongWorkout } from '../followAlongWorkout';
import { FollowAlongSection } from './FollowAlongSection';

interface Props {
  workout: FollowAlongWorkout;
  animationDelay: number;
}

export function FollowAlongTrainers({ workout: { author }, animationDelay }: Props) {
  if (!author) return null;
  const portrait = author.influencerPortrait?.url;
  return (
    <FollowAlongSection title={I18n.t('followAlong.trainerTitle')} animationDelay={animationDelay}>
      <View style={styles.trainer}>
        <FadeInImage source={portrait ? { uri: portrait } : null} style={styles.portrait} />
        <Text look="caption" color={colors.white} align="center" style={styles.name}>
          {author.firstName}
        </Text>
      </View>
    </FollowAlongSection>
  );
}

const styles = StyleSheet.create({
  trainer: { alignSelf: 'flex-start', alignItems: 'center', gap: 8, marginTop: 6 },
  portrait: { width: 54, height: 54, overflow: 'hidden', borderRadius: 14, backgroundColor: colors.v2.black4 },
  name: { textTransform: 'none' },
});
