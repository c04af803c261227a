import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';

import { slideIntoView } from '@/components/animations/intoView';
import { Text } from '@/components/text/Text';
import colors from '@/components/theme/colors';

interface Props {
  title: string;
  /** In milliseconds. */
  animationDelay: number;
  children: ReactNode;
}

/** A titled part of the page that slides up into its place. */
export function FollowAlongSection({ title, animationDelay, children }: Props) {
  return (
    <Animated.View style={[styles.section, slideIntoView({ translation: 150, delay: animationDelay })]}>
      <Text look="body" weight="bold" color={colors.white} accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  section: { marginTop: 30, paddingHorizontal: 30 },
  title: { marginBottom: 12, textTransform: 'capitalize' },
});
