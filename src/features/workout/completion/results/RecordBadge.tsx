import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Defs, LinearGradient, Path, Stop } from 'react-native-svg';

import { Text } from '@/components/text/Text';
import colors from '@/components/theme/colors';
import { commonStyles } from '@/components/theme/styles/commonStyles';
import { I18n } from '@/localisation/I18n';

/** "new PR!" under a crown, in the upper right corner of its card. */
export function RecordBadge() {
  const id = useId();
  return (
    <View pointerEvents="none" style={styles.badge}>
      <Svg viewBox="0 0 84 44" preserveAspectRatio="none" style={commonStyles.absoluteFill}>
        <Defs>
          <LinearGradient id={id} x1="0" y1="0" x2="1" y2="1">
            <Stop offset="0" stopColor={colors.v2.purple2} />
            <Stop offset="1" stopColor={colors.v2.purple} />
          </LinearGradient>
        </Defs>
        <Path d="M0 0H74A10 10 0 0 1 84 10V44C62 44 40 38 28 22S12 3 0 0Z" fill={`url(#${id})`} />
      </Svg>
      <Text look="badge" color={colors.white} align="right" numberOfLines={2} style={styles.text}>
        {I18n.t('workout.complete.newPR')}
      </Text>
      <View style={styles.crown}>
        <Svg width={24} height={20} viewBox="0 0 24 20">
          <Path
            d="M2 5l5 4.5L12 2l5 7.5L22 5l-2 11H4z"
            fill={colors.yellow2}
            stroke="#E9A93C"
            strokeWidth={1}
            strokeLinejoin="round"
          />
          <Path d="M4 18h16" stroke="#E9A93C" strokeWidth={2} strokeLinecap="round" />
        </Svg>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: { position: 'absolute', top: 0, right: 0, width: 84, height: 44, paddingTop: 6, paddingRight: 8 },
  text: { alignSelf: 'flex-end', maxWidth: 44, lineHeight: 12 },
  crown: { position: 'absolute', top: -11, right: -9, transform: [{ rotate: '24deg' }] },
});
