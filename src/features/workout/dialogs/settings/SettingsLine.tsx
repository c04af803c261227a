import { StyleSheet, Text, View } from 'react-native';

import { Switch } from '../../../../components/buttons/Switch';
import colors from '../../../../components/theme/colors';
import { baseFont, titleFont } from '../../../../components/theme/fonts';

interface Props {
  title: string;
  description: string;
  value: boolean;
  onChange: () => void;
  testID: string;
}

export function SettingsLine({ title, description, value, onChange, testID }: Props) {
  return (
    <View style={styles.line}>
      <View style={styles.texts}>
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.description}>{description}</Text>
      </View>
      <Switch accessibilityLabel={title} value={value} onChange={onChange} testID={testID} />
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  texts: { flex: 1 },
  title: { fontFamily: titleFont.bold, fontSize: 13, textTransform: 'uppercase', color: colors.v2.black3 },
  description: { marginTop: 3, fontFamily: baseFont.regular, fontSize: 12, lineHeight: 17, color: colors.v2.black6 },
});
