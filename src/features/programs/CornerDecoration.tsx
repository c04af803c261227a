import { StyleSheet } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';

import colors from '@/components/theme/colors';
import { isXLWidth } from '@/components/theme/metrics';

const SCALE = isXLWidth ? 1.6 : 1;

/** A leafy corner at the top right of the programme screens. */
export function CornerDecoration() {
  return (
    <Svg width={216 * SCALE} height={102 * SCALE} viewBox="0 0 216 102" style={styles.corner}>
      <Path d="M54 0c8 26 38 30 62 34 30 5 34 32 62 40 14 4 28 3 38-2V0z" fill={colors.v2.purpleLight2} />
      <Path d="M120 0c4 20 28 22 46 28 22 7 26 30 50 32V0z" fill={colors.v2.purple2} fillOpacity={0.35} />
      <Path d="M150 0c14 22 40 18 66 40" stroke={colors.white} strokeWidth={1.4} fill="none" />
      <Path
        d="M172 12c2-9 10-11 17-8-2 8-9 12-17 8zM186 22c-2-8 3-14 11-15 2 8-3 14-11 15z"
        fill={colors.white}
        fillOpacity={0.8}
      />
      <Circle cx={96} cy={16} r={3} fill={colors.pink2} fillOpacity={0.6} />
      <Circle cx={148} cy={50} r={2.2} fill={colors.yellow2} />
    </Svg>
  );
}

const styles = StyleSheet.create({ corner: { position: 'absolute', top: 0, right: 0 } });
