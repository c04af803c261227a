import { StyleSheet, View } from 'react-native';

interface Props {
  color: string;
  /** Of the hole's corners: it is round when absent. */
  radius?: number;
}

/** Farther than any screen is long. */
const REACH = 3000;

/** Makes a light of the place it stands in and darkens everything around: the darkness is the light's own border. */
export const DarknessAround = ({ color, radius = REACH }: Props) => (
  <View style={[styles.darkness, { borderColor: color, borderRadius: REACH + radius }]} />
);

const styles = StyleSheet.create({
  darkness: {
    position: 'absolute',
    top: -REACH,
    right: -REACH,
    bottom: -REACH,
    left: -REACH,
    borderWidth: REACH,
    // iOS paints the border of a view that doesn't clip into a picture, here of a gigabyte.
    overflow: 'hidden',
  },
});
