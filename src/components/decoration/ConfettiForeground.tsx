import { StyleSheet, View } from 'react-native';

import { useHasOpened } from '../modals/useHasOpened';
import { viewportHeight, viewportWidth } from '../theme/metrics';
import { ConfettiBurst } from './ConfettiBurst';

const ORIGIN = { x: viewportWidth + 50, y: 550 };

/** The `ModalForeground` of a celebration: confetti falls over the popup once it has opened. */
export function ConfettiForeground() {
  const isReady = useHasOpened();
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
