import { StyleSheet } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { SvgForwardArrowThin } from '@/components/icons/SvgForwardArrowThin';
import colors from '@/components/theme/colors';
import { CONTAINER_SIZES, isMWidth, isXLWidth } from '@/components/theme/metrics';
import { PURPLE_GRADIENT } from './purpleGradient';

/** The main button of a programme screen, for the `footer` of its `Screen`. */
export function ArrowPill({ text, onPress }: { text: string; onPress: () => void }) {
  return (
    <Button
      onPress={onPress}
      gradientProps={{ colors: PURPLE_GRADIENT, angle: 270 }}
      icon={<SvgForwardArrowThin fill={colors.white} width={18} height={13} />}
      containerStyle={styles.place}
    >
      {text}
    </Button>
  );
}

const styles = StyleSheet.create({
  place: isXLWidth ? { width: CONTAINER_SIZES.L, alignSelf: 'center' } : { marginHorizontal: isMWidth ? 50 : 30 },
});
