import { NavigationContext, type ParamListBase } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { useContext, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { viewportHeight, viewportWidth } from '../theme/metrics';
import { ConfettiBurst } from './ConfettiBurst';

const ORIGIN = { x: viewportWidth + 50, y: 550 };

/** The `ModalForeground` of a celebration: confetti falls over the popup once it has opened. */
export function ConfettiForeground() {
  const [isReady, setReady] = useState(false);
  const navigation = useContext(NavigationContext) as StackNavigationProp<ParamListBase> | undefined;

  useEffect(() => navigation?.addListener('transitionEnd', () => setReady(true)), [navigation]);

  return (
    <View pointerEvents="none" style={styles.layer}>
      {isReady ? (
        <>
          <ConfettiBurst origin={ORIGIN} delay={100} />
          <ConfettiBurst origin={ORIGIN} delay={200} />
        </>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', width: viewportWidth, height: viewportHeight, overflow: 'hidden' },
});
