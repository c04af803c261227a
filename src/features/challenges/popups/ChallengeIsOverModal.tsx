import { StyleSheet } from 'react-native';

import { Text } from '@/components/text/Text';
import colors from '@/components/theme/colors';
import { I18n } from '@/localisation/I18n';
import type { JoinedChallengeRecord } from '../model/challengeStorage';
import { ChallengeButton } from '../parts/ChallengeButton';
import { ChallengePopup } from './ChallengePopup';
import { ChallengePicture, EndedChallenge } from './EndedChallenge';
import { useClosePopup } from './useClosePopup';

/** Popup that tells the member that a challenge has ended. */
export function ChallengeIsOverModal({ challengeName, thumbnailUrl, numberOfParticipants }: Omit<JoinedChallengeRecord, 'id'>) {
  const close = useClosePopup();
  const { t } = I18n;
  return (
    <ChallengePopup title={t('challenge.challengeIsOver.modalTitle')}>
      <EndedChallenge
        before={t('challenge.challengeIsOver.message1')}
        name={challengeName}
        after={t('challenge.challengeIsOver.message2')}
      />
      <ChallengePicture url={thumbnailUrl} />
      <Text look="body" align="center">
        {t('challenge.challengeIsOver.participants1')}
        <Text look="inherit" weight="bold" color={colors.red}>
          {numberOfParticipants}
        </Text>
        {t('challenge.challengeIsOver.participants2')}
      </Text>
      <ChallengeButton text={t('popup.gotItLabel')} icon="arrow-right" onPress={close} style={styles.button} />
    </ChallengePopup>
  );
}

const styles = StyleSheet.create({ button: { marginTop: 25 } });
