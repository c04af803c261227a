import { StyleSheet } from 'react-native';

import { SharedButton } from '@/components/buttons/SharedButton';
import { useModal } from '@/components/modals/useModal';
import { Text } from '@/components/text/Text';
import colors from '@/components/theme/colors';
import { isMWidth } from '@/components/theme/metrics';
import { I18n } from '@/localisation/I18n';
import { useFirstOfBurst } from '@/utils/firstOfBurst';
import { BasicPopup } from './BasicPopup';

interface Props {
  /** Lets the workout go on, then does what she had asked for. */
  resumeWorkout: () => void;
}

/** In place of what a control does only while the workout runs. */
export function WorkoutIsPaused({ resumeWorkout }: Props) {
  const { closeModal } = useModal();
  const isFirstPress = useFirstOfBurst();
  const onPressResume = () => {
    if (!isFirstPress()) return;
    resumeWorkout();
    closeModal();
  };
  return (
    <BasicPopup closeIconColor={colors.v2.black2}>
      <Text look="title" size={isMWidth ? 20 : 18} align="center" style={styles.text}>
        {I18n.t('workoutV2.isPausedModalText')}
      </Text>
      <SharedButton
        text={I18n.t('workout.resumeShort')}
        color="purple-workout"
        borderRadius={25}
        withShadow
        onPress={onPressResume}
      />
    </BasicPopup>
  );
}

const styles = StyleSheet.create({ text: { marginVertical: 30 } });
