import { StyleSheet, Text } from 'react-native';

import { TouchableScale } from '../../components/press/TouchableScale';
import colors from '../../components/theme/colors';
import { baseFont } from '../../components/theme/fonts';

interface Props {
  text: string;
  actionText: string;
  onPress: () => void;
}

/** "Already have an account? Log in": one line to press. */
export function TouchableHelpInfo({ text, actionText, onPress }: Props) {
  return (
    <TouchableScale onPress={onPress} containerStyle={styles.target} style={styles.line}>
      <Text style={styles.text}>
        {text} <Text style={styles.action}>{actionText}</Text>
      </Text>
    </TouchableScale>
  );
}

const REACH = 20;

const styles = StyleSheet.create({
  // A finger finds it above and below the text, which takes no more room for that.
  target: { alignSelf: 'center', paddingVertical: REACH, marginVertical: -REACH },
  line: { flexDirection: 'row', justifyContent: 'center' },
  text: { fontFamily: baseFont.regular, fontSize: 14, lineHeight: 20, textAlign: 'center', color: colors.v2.black3 },
  action: { fontFamily: baseFont.bold, textDecorationLine: 'underline', color: colors.v2.purple },
});
