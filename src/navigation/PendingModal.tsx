import { StyleSheet, View } from 'react-native';

import { Icon } from '../components/icons/Icon';
import { Text } from '../components/text/Text';
import colors from '../components/theme/colors';

interface Props {
  challengeName?: string;
  challenge?: { challengeProgram: { translations?: { title?: string } } };
}

/** Stands for the challenge popups until they are built. */
export function PendingModal({ challengeName, challenge }: Props) {
  return (
    <View style={styles.card}>
      <Icon name="trophy" size={44} color={colors.violetDark} />
      <Text look="title" size={18} align="center">
        {challengeName ?? challenge?.challengeProgram.translations?.title}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { minWidth: 260, alignItems: 'center', gap: 16, padding: 36, borderRadius: 40, backgroundColor: colors.white },
});
