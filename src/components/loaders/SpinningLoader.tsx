import { StyleSheet, View } from 'react-native';

import { I18n } from '@/localisation/I18n';
import { Text } from '../text/Text';
import colors from '../theme/colors';
import { Loader } from './Loader';

/** "LOADING..." and a small spinner on one line. */
export function SpinningLoader({ color = colors.v2.purple }: { color?: string }) {
  return (
    <View style={styles.row}>
      <Text look="overline" size={12} weight="bold" style={styles.label}>{`${I18n.t('global.loading')}...`}</Text>
      <View style={styles.spinner}>
        <Loader size={24} color={color} />
        <View style={styles.dot} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  label: { marginRight: 15, letterSpacing: 1.3 },
  spinner: { width: 24, height: 24, alignItems: 'center', justifyContent: 'center' },
  dot: { position: 'absolute', width: 3, height: 3, borderRadius: 1.5, backgroundColor: colors.v2.black3 },
});
