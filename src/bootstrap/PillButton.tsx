import { StyleSheet, Text } from 'react-native';

import { TouchableScale } from '../components/press/TouchableScale';
import colors from '../components/theme/colors';
import { titleFont } from '../components/theme/fonts';

interface Props {
  label: string;
  onPress: () => void;
  isPrimary?: boolean;
}

export function PillButton({ label, onPress, isPrimary }: Props) {
  return (
    <TouchableScale onPress={onPress} style={[styles.body, isPrimary && styles.primary]}>
      <Text style={[styles.label, isPrimary && styles.primaryLabel]}>{label}</Text>
    </TouchableScale>
  );
}

const styles = StyleSheet.create({
  body: {
    minHeight: 46,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 20,
    borderRadius: 23,
    backgroundColor: colors.v2.purpleLight2,
  },
  primary: { backgroundColor: colors.violetDark },
  label: { fontFamily: titleFont.semibold, fontSize: 14, color: colors.violetDark },
  primaryLabel: { color: colors.white },
});
