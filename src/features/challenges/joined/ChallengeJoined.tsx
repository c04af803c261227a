import { StyleSheet } from 'react-native';

import { useModal } from '@/components/modals/useModal';
import { isLHeight } from '@/components/theme/metrics';
import { I18n } from '@/localisation/I18n';
import { ChallengeButton } from '../parts/ChallengeButton';
import { useSharedPicture } from '../parts/useSharedPicture';
import { ChallengePopup } from '../popups/ChallengePopup';
import { ChallengePopupHeader } from '../popups/ChallengePopupHeader';
import { type OngoingChallengeState, useOngoingChallenge } from '../useOngoingChallenge';
import { ChallengeJoinedShareImage } from './ChallengeJoinedShareImage';
import { ChallengeLateJoiner } from './ChallengeLateJoiner';
import { Details } from './Details';
import { HeaderInfos } from './HeaderInfos';

/** She is in. When the challenge runs already, a sheet tells her how to catch up. */
export function ChallengeJoined({ challenge }: { challenge: OngoingChallengeState }) {
  const { openModal, closeModal } = useModal();
  const { picture, share } = useSharedPicture('Join the fun!');
  const { ongoingChallenge } = challenge;

  const onPressClose = () => {
    closeModal();
    if (!ongoingChallenge) return;
    // The popup has gone by then; its way of opening lasts.
    setTimeout(() => openModal({ ModalComponent: ChallengeLateJoiner, position: 'bottom', modalProps: { challenge } }), 300);
  };

  return (
    <>
      <ChallengeJoinedShareImage ref={picture} challenge={challenge} />
      <ChallengePopup withShadow>
        <ChallengePopupHeader />
        <HeaderInfos share={false} />
        <Details share={false} challenge={challenge} />
        <ChallengeButton
          text={ongoingChallenge ? I18n.t('challenge.getStarted') : I18n.t('popup.gotItLabel')}
          icon="arrow-right"
          onPress={onPressClose}
          style={styles.button}
        />
        <ChallengeButton look="outlined" text={I18n.t('challenge.invite')} icon="share" onPress={share} style={styles.invite} />
      </ChallengePopup>
    </>
  );
}

/** For who joined by a link, which knows nothing of the day on which the challenge stands. */
export function ChallengeJoinedByLink() {
  const challenge = useOngoingChallenge();
  return challenge.isLoading ? null : <ChallengeJoined challenge={challenge} />;
}

const styles = StyleSheet.create({ button: { marginTop: isLHeight ? 35 : 25 }, invite: { marginTop: 15 } });
