import { StyleSheet, View } from 'react-native';

import colors from '@/components/theme/colors';
import { I18n } from '@/localisation/I18n';
import { exclamationMark } from '@/localisation/punctuation';
import { useProfileStore } from '@/store/modules/userProfile';
import { MemberPicture } from '../parts/MemberPicture';
import { ChallengePopupTitle } from '../popups/ChallengePopup';
import { StatusConfetti } from '../parts/StatusConfetti';

/** Diameter of the member's picture, with its border. */
export const THUMBNAIL_SIZE = 75;
const BORDER_WIDTH = 4;

/** Greets the member at the top of the popup. With `share`, calls on her friends to join, at the top of the shared picture. */
export function HeaderInfos({ share }: { share: boolean }) {
  const firstName = useProfileStore((profile) => profile.firstName) ?? '';
  const hasPicture = useProfileStore((profile) => Boolean(profile.profilePicture));
  // For looks only: without her profile picture, the confetti lies lower.
  const confettiTop = hasPicture ? 5 : 30;
  return (
    <View>
      {share ? <StatusConfetti width={190} style={[styles.confetti, { top: confettiTop }]} /> : null}
      <ChallengePopupTitle>
        {share ? I18n.t('explore.challenge.joinButtonLabel') + exclamationMark() : I18n.t('challenge.youreIn', { firstName })}
      </ChallengePopupTitle>
      {hasPicture ? (
        <View style={styles.picture}>
          <MemberPicture size={THUMBNAIL_SIZE - 2 * BORDER_WIDTH} />
        </View>
      ) : null}
      {/* For looks only: the shared picture keeps the space of a missing profile picture, the popup doesn't. */}
      {share && !hasPicture ? <View style={styles.emptySpace} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  confetti: { position: 'absolute', alignSelf: 'center' },
  // The upper part of the picture lies on the popup's red header.
  picture: {
    alignSelf: 'center',
    marginTop: -48,
    marginBottom: 17,
    borderWidth: BORDER_WIDTH,
    borderColor: colors.white,
    borderRadius: THUMBNAIL_SIZE / 2,
  },
  emptySpace: { height: 0.75 * THUMBNAIL_SIZE },
});
