import { StyleSheet } from 'react-native';

import colors from '../colors';
import { shadows } from '../shadows';

export const PORTRAIT_IMAGE_SIZE = 115;
const BORDER = 2;
const PICTURE_SIZE = PORTRAIT_IMAGE_SIZE - 2 * BORDER;

export const profilePortraitStyles = StyleSheet.create({
  container: {
    width: PORTRAIT_IMAGE_SIZE,
    height: PORTRAIT_IMAGE_SIZE,
    borderWidth: BORDER,
    borderColor: colors.white,
    borderRadius: PORTRAIT_IMAGE_SIZE / 2,
    backgroundColor: colors.v2.pinkUltraLight,
  },
  picture: {
    width: PICTURE_SIZE,
    height: PICTURE_SIZE,
    borderRadius: PICTURE_SIZE / 2,
    overflow: 'hidden',
    backgroundColor: colors.orangeLight,
  },
  blur: {
    position: 'absolute',
    width: PICTURE_SIZE,
    height: PICTURE_SIZE,
    borderRadius: PICTURE_SIZE / 2,
    overflow: 'hidden',
  },
  editButton: {
    position: 'absolute',
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: colors.white,
    boxShadow: shadows.button,
  },
  editButtonBeside: { top: 35.5, right: -22 },
  editButtonBelow: { right: -13, bottom: -5 },
});
