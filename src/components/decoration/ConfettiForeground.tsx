import { NavigationContext, type ParamListBase } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { useContext, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { isAndroid } from '../../utils/os';
import colors from '../theme/colors';
import { viewportHeight, viewportWidth } from '../theme/metrics';
import { ConfettiBurst } from './ConfettiBurst';

const burst = {
  count: isAndroid ? 15 : 50,
  origin: { x: viewportWidth + 50, y: 550 },
  colors: [
    colors.yellow2,
    colors.purple,
    colors.pink,
    colors.blueDark,
    colors.orangeLight,
    colors.v2.red,
    colors.orangeDark,
  ],
};

/** The `ModalForeground` of a celebration: confetti falls over the popup once it has opened. */
export function ConfettiForeground() {
  const [isReady, setReady] = useState(false);
  const navigation = useContext(NavigationContext) as StackNavigationProp<ParamListBase> | undefined;

  useEffect(() => navigation?.addListener('transitionEnd', () => setReady(true)), [navigation]);

  return (
    <View pointerEvents="none" style={styles.layer}>
      {isReady ? (
        <>
          <ConfettiBurst {...burst} delay={100} />
          <ConfettiBurst {...burst} delay={200} />
        </>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', width: viewportWidth, height: viewportHeight, overflow: 'hidden' },
});
