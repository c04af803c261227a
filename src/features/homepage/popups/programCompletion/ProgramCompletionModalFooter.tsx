import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { ButtonRow } from '@/components/buttons/ButtonRow';
import { useToastFreeArea } from '@/components/dialogs/toastFreeAreas';
import { Icon } from '@/components/icons/Icon';
import { TouchableScale } from '@/components/press/TouchableScale';
import { Text } from '@/components/text/Text';
import colors from '@/components/theme/colors';
import { I18n } from '@/localisation/I18n';
import type { useProgramCompletionModal } from './useProgramCompletionModal';

type Props = Pick<
  ReturnType<typeof useProgramCompletionModal>,
  'onPressChooseNewProgram' | 'onPressResetProgram' | 'share' | 'onPressChooseLater'
>;

export const ProgramCompletionModalFooter = ({
  onPressChooseNewProgram,
  onPressResetProgram,
  share,
  onPressChooseLater,
}: Props) => (
  <View ref={useToastFreeArea()} style={styles.buttons}>
    <Button
      icon={<Icon name="arrow-right" size={16} strokeWidth={2.25} color={colors.white} />}
      onPress={onPressChooseNewProgram}
    >
      {I18n.t('programCompletionModal.chooseNewProgramButton')}
    </Button>
    <ButtonRow gap={12}>
      <Button type="secondary" gap={8} icon={<Icon name="refresh" size={15} />} onPress={onPressResetProgram}>
        {I18n.t('programCompletionModal.restartButton')}
      </Button>
      <Button type="secondary" gap={8} icon={<Icon name="share" size={15} />} onPress={share}>
        {I18n.t('programCompletionModal.shareButton')}
      </Button>
    </ButtonRow>
    <TouchableScale onPress={onPressChooseLater} containerStyle={styles.later}>
      <Text look="body" weight="semibold" align="center" color={colors.gray3} style={styles.laterText}>
        {I18n.t('programCompletionModal.chooseLaterButton')}
      </Text>
    </TouchableScale>
  </View>
);

const styles = StyleSheet.create({
  buttons: { gap: 12, marginTop: 22 },
  later: { alignSelf: 'center', paddingVertical: 10, paddingHorizontal: 20 },
  laterText: { textTransform: 'capitalize' },
});
