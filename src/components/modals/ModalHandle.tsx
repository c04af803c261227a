import { StyleSheet, View } from 'react-native';

/** The bar at the top of a sheet. */
export function ModalHandle() {
  return (
    <View pointerEvents="none" style={styles.row}>
      <View testID="modal-handle" style={styles.handle} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { position: 'absolute', top: 15, right: 0, left: 0, alignItems: 'center' },
  handle: { width: 36, height: 4, borderRadius: 4, backgroundColor: 'rgba(0, 0, 0, 0.18)' },
});
