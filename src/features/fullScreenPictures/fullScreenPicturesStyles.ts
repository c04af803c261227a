import { StyleSheet } from 'react-native';

import { isXLHeight } from '@/components/theme/metrics';

export const FULL_SCREEN_PICTURES_FOOTER_HEIGHT = isXLHeight ? 134 : 100;

export const fullScreenPicturesStyles = StyleSheet.create({
  /** The bar above and below the pictures. */
  section: { height: FULL_SCREEN_PICTURES_FOOTER_HEIGHT },
});
