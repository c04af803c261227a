import { StyleSheet, View } from 'react-native';

/** Two fine rings around the upper left and the lower right corner of a popup. */
export const CornerRings = () => (
  <>
    <View style={[styles.ring, styles.top]} />
    <View style={[styles.ring, styles.bottom]} />
  </>
);

const styles = StyleSheet.create({
  ring: { position: 'absolute', borderWidth: StyleSheet.hairlineWidth, borderColor: 'rgba(153, 99, 242, 0.15)' },
  top: { top: -80, left: -80, width: 220, height: 220, borderRadius: 110 },
  bottom: { right: -60, bottom: -60, width: 180, height: 180, borderRadius: 90 },
});
