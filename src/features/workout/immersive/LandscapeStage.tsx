import type { ReactNode } from 'react';
import { StyleSheet, View, useWindowDimensions } from 'react-native';

import colors from '../../../components/theme/colors';
import { viewportHeight, viewportWidth } from '../../../components/theme/metrics';
import { commonStyles } from '../../../components/theme/styles/commonStyles';

/** The place of a player that lies on its side. Where a browser's window stays upright it is shown whole, but smaller. */
export function LandscapeStage({ children }: { children: ReactNode }) {
  const { width, height } = useWindowDimensions();
  const isOnItsSide = width >= height;
  const scale = isOnItsSide ? 1 : Math.min(width / viewportHeight, height / viewportWidth);
  return (
    <View style={styles.room}>
      <View style={[styles.stage, isOnItsSide ? commonStyles.absoluteFill : { ...upright, transform: [{ scale }] }]}>
        {children}
      </View>
    </View>
  );
}

const upright = { width: viewportHeight, height: viewportWidth, flexShrink: 0 };

const styles = StyleSheet.create({
  room: {
    ...commonStyles.absoluteFill,
    ...commonStyles.centerContent,
    overflow: 'hidden',
    backgroundColor: colors.v2.black3,
  },
  stage: { overflow: 'hidden', backgroundColor: colors.white },
});
