import { StyleSheet } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import colors from '@/components/theme/colors';

/** Tilted shape that sticks out below the panel, for tablets. */
export function PanelDecoration() {
  return (
    <Svg width={420} height={80} viewBox="0 0 420 80" style={styles.decoration}>
      <Path
        d="M14 20L398 4Q414 4 410 20L392 60Q388 70 376 70L34 78Q22 78 18 68L4 34Q2 22 14 20Z"
        fill={colors.v2.pinkVeryLight}
      />
    </Svg>
  );
}

const styles = StyleSheet.create({
  decoration: { position: 'absolute', bottom: -25, zIndex: -1 },
});
