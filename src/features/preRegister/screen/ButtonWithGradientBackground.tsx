import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';

import { Gradient } from '@/components/decoration/Gradient';
import { withAlpha } from '@/components/theme/colorMath';
import colors from '@/components/theme/colors';
import { viewportWidth } from '@/components/theme/metrics';
import type { useAnimation } from './useAnimation';

interface Props {
  children: ReactNode;
  animatedStyles: Pick<ReturnType<typeof useAnimation>['animatedStyles'], 'buttonStyle' | 'bottomGradientStyle'>;
}

/** The button floats over the page; what scrolls beneath it fades out. */
export function ButtonWithGradientBackground({ children, animatedStyles }: Props) {
  return (
    <Animated.View style={[styles.wrapper, animatedStyles.buttonStyle]}>
      <Animated.View pointerEvents="none" style={[styles.fade, animatedStyles.bottomGradientStyle]}>
        {/* Solid white from near the button's upper edge down. Otherwise half-covered text would show beside the button. */}
        <Gradient colors={[withAlpha(colors.white, 0), colors.white, colors.white, colors.white]} />
      </Animated.View>
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  wrapper: { zIndex: 1, alignItems: 'center', width: '100%' },
  fade: { position: 'absolute', bottom: -65, width: viewportWidth, height: 170 },
});
