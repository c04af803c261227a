import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Gradient } from '@/components/decoration/Gradient';
import { useToastFreeArea } from '@/components/dialogs/toastFreeAreas';
import { withAlpha } from '@/components/theme/colorMath';
import colors from '@/components/theme/colors';
import { getBottomOffsetForSafeArea } from '@/components/theme/metrics';

const FADE = [withAlpha(colors.white, 0), withAlpha(colors.white, 0.8), colors.white];

/** A button at the bottom of the screen, over content that fades into white. */
export function Bottom({ children }: { children: ReactNode }) {
  const { bottom } = useSafeAreaInsets();
  const toastFreeArea = useToastFreeArea();
  return (
    <View pointerEvents="box-none" style={[styles.area, { paddingBottom: 20 + getBottomOffsetForSafeArea(bottom) }]}>
      <Gradient colors={FADE} />
      {/* Without `collapsable={false}`, Android would leave out this view, and it couldn't be measured. */}
      <View ref={toastFreeArea} collapsable={false}>
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { position: 'absolute', right: 0, bottom: 0, left: 0, height: 160, justifyContent: 'flex-end', paddingHorizontal: 30 },
});
