import { StyleSheet, View } from 'react-native';

import { CheckMark } from '../icons/CheckMark';
import { ThinBackArrow } from '../icons/ThinBackArrow';
import colors from '../theme/colors';
import { commonStyles } from '../theme/styles/commonStyles';

/** Stands right of an `OnboardingButton`'s label. */
export function OnboardingButtonIcon({ icon }: { icon?: 'arrow' | 'checkmark' }) {
  return (
    <View style={styles.container}>
      {icon === 'arrow' ? <ThinBackArrow width={14} height={10} color={colors.white} style={commonStyles.flip} /> : null}
      {icon === 'checkmark' ? <CheckMark width={14} height={10} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  container: { justifyContent: 'center', marginLeft: 15 },
});
