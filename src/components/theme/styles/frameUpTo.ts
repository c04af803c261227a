import type { ViewStyle } from 'react-native';

/** For a picture: as wide as there is room, up to `width`. A phone derives the height before it caps the width. */
export const frameUpTo = (width: number, aspectRatio: number): ViewStyle => ({
  width: '100%',
  maxWidth: width,
  maxHeight: width / aspectRatio,
  aspectRatio,
});
