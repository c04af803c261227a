import { StyleSheet, View } from 'react-native';

import { Gradient } from '@/components/decoration/Gradient';
import { withAlpha } from '@/components/theme/colorMath';
import colors from '@/components/theme/colors';
import { headerHeight, viewportWidth } from '@/components/theme/metrics';
import { LanguageSelector } from './LanguageSelector';

export function LandingHeader() {
  return (
    <View pointerEvents="box-none" style={styles.header}>
      <Gradient colors={[colors.prim, withAlpha(colors.prim, 0)]} />
      <LanguageSelector />
    </View>
  );
}

const styles = StyleSheet.create({
  header: { position: 'absolute', top: 0, width: viewportWidth, height: headerHeight },
});
