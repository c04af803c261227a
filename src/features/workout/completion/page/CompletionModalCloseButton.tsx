import { StyleSheet } from 'react-native';

import { TouchableScale } from '../../../../components/press/TouchableScale';
import { statusBarOffset } from '../../../../components/theme/metrics';
import { I18n } from '../../../../localisation/I18n';
import { SvgCloseThick } from './SvgCloseThick';
import { useWorkoutCompletionContent } from './WorkoutCompletionContentProvider';

/** Lies over the top left of a completion page. */
export function CompletionModalCloseButton() {
  const { onCrossPressed } = useWorkoutCompletionContent();
  return (
    <TouchableScale accessibilityLabel={I18n.t('global.close')} hitSlop={8} containerStyle={styles.button} onPress={onCrossPressed}>
      <SvgCloseThick />
    </TouchableScale>
  );
}

const styles = StyleSheet.create({
  button: { position: 'absolute', top: 25 + statusBarOffset, left: 30, zIndex: 3, width: 31, height: 31 },
});
