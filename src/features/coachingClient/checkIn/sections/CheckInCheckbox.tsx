import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Checkbox } from '@/components/buttons/Checkbox';
import colors from '@/components/theme/colors';

interface Props {
  checked: boolean;
  onChange: (checked: boolean) => void;
  label: ReactNode;
}

export const CheckInCheckbox = ({ checked, onChange, label }: Props) => (
  <Checkbox
    checked={checked}
    onPress={onChange}
    label={label}
    containerStyle={styles.row}
    style={[styles.box, checked && styles.checked]}
    checkmarkProps={{ width: 12, height: 12, fill: colors.white, stroke: undefined, style: styles.mark }}
  />
);

const styles = StyleSheet.create({
  row: { height: 36 },
  box: { width: 20, height: 20, marginRight: 6, borderColor: colors.v2.black3, borderRadius: 4 },
  checked: { backgroundColor: colors.v2.black3 },
  mark: { top: 3, right: 3 },
});
