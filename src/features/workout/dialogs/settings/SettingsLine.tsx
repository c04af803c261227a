import { StyleSheet, View } from 'react-native';

import { Switch } from '../../../../components/buttons/Switch';
import { Text } from '../../../../components/text/Text';
import colors from '../../../../components/theme/colors';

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
        <Text look="label">{title}</Text>
        <Text look="note" color={colors.v2.black6} style={styles.description}>
          {description}
        </Text>
      </View>
      <Switch accessibilityLabel={title} value={value} onChange={onChange} testID={testID} />
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  texts: { flex: 1 },
  description: { marginTop: 3 },
});
