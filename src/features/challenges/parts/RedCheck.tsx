import { StyleSheet, View } from 'react-native';

import { CheckMark } from '../../../components/icons/CheckMark';
import colors from '../../../components/theme/colors';
import { commonStyles } from '../../../components/theme/styles/commonStyles';

/** Stands behind what is done. */
export const RedCheck = () => (
  <View style={styles.disc}>
    <CheckMark width={10} height={8} fill={colors.white} />
  </View>
);

const styles = StyleSheet.create({
  disc: { width: 18, height: 18, borderRadius: 9, backgroundColor: colors.red, ...commonStyles.centerContent },
});
