import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';

import { slideIntoView } from '../../../components/animations/intoView';
import { I18n } from '../../../localisation/I18n';
import { ChallengeButton } from '../parts/ChallengeButton';
import { useClosePopup } from './useClosePopup';

/** Under a celebration. */
export function FooterButtons({ onPressShare }: { onPressShare: () => void }) {
  const close = useClosePopup();
  return (
    <Animated.View style={[styles.row, slideIntoView({ translation: 100, delay: 110 })]}>
      <ChallengeButton look="dark" text={I18n.t('challenge.dayCompletedModal.gotIt')} icon="check" onPress={close} style={styles.button} />
      <ChallengeButton
        look="outlined"
        text={I18n.t('challenge.dayCompletedModal.share')}
        icon="share"
        onPress={onPressShare}
        style={styles.button}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, marginTop: 35 },
  button: { flex: 1 },
});
