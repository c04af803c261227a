import { StyleSheet } from 'react-native';

import { viewportHeight, viewportWidth } from '../theme/metrics';

export const SVG_WIDTH = viewportWidth * 0.85 * 1.7;
export const CONTAINER_HEIGHT = viewportHeight * 0.85;
export const SVG_HEIGHT = CONTAINER_HEIGHT;

/** The round backdrop behind the body of the exercise information card. */
export const ellipseBackgroundStyles = StyleSheet.create({
  container: {
    width: SVG_WIDTH,
    height: CONTAINER_HEIGHT,
    alignItems: 'center',
    alignSelf: 'center',
    justifyContent: 'center',
  },
});
