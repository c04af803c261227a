import { StyleSheet } from 'react-native';

import { TouchableScale } from '@/components/press/TouchableScale';
import { Text } from '@/components/text/Text';
import colors from '@/components/theme/colors';

interface Props {
  text: string;
  actionText: string;
  onPress: () => void;
}

/** "Already have an account? Log in": one line to press. */
export function TouchableHelpInfo({ text, actionText, onPress }: Props) {
  return (
    <TouchableScale onPress={onPress} containerStyle={styles.target} style={styles.line}>
      <Text look="body" align="center">
        {text}{' '}
        <Text look="inherit" weight="bold" color={colors.v2.purple} style={styles.action}>
          {actionText}
        </Text>
      </Text>
    </TouchableScale>
  );
}

const REACH = 20;

const styles = StyleSheet.create({
  // A finger finds it above and below the text, which takes no more room for that.
  target: { alignSelf: 'center', paddingVertical: REACH, marginVertical: -REACH },
  line: { flexDirection: 'row', justifyContent: 'center' },
  action: { textDecorationLine: 'underline' },
});
