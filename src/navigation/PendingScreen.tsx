import { useNavigationState, useRoute } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Gradient } from '../components/decoration/Gradient';
import Header from '../components/header/Header';
import { Screen } from '../components/screen/Screen';
import { Text } from '../components/text/Text';
import colors from '../components/theme/colors';
import { commonStyles } from '../components/theme/styles/commonStyles';

/** Stands for a screen that isn't built yet, so that links, gates and protected routes can be walked; `children` are its parts that are. */
export function PendingScreen({ children }: { children?: ReactNode }) {
  const { name } = useRoute();
  // A tab has nothing behind it.
  const hasScreenBehind = useNavigationState(({ type, index }) => type === 'stack' && index > 0);
  return (
    <Screen
      backdrop={<Gradient colors={[colors.v2.purpleLight2, colors.v2.pinkBackground, colors.white]} />}
      header={hasScreenBehind ? <Header mode="back" /> : undefined}
      contentStyle={commonStyles.centerContent}
    >
      <View style={styles.mark} />
      <Text look="heading" accessibilityRole="header">
        {name}
      </Text>
      {children}
    </Screen>
  );
}

const styles = StyleSheet.create({
  mark: { width: 44, height: 6, borderRadius: 3, marginBottom: 20, backgroundColor: colors.v2.purple2 },
});
