import { StyleSheet } from 'react-native';

import { isAndroid } from '@/utils/os';
import { getValueByWidthBreakPoints, isTablet, viewportWidth } from '../metrics';
import { MEMBER_SINCE_HEIGHT } from './memberSinceStyles';
import { PORTRAIT_IMAGE_SIZE } from './profilePortraitStyles';
import { USER_NAME_HEIGHT } from './userNameStyles';

const TOP_INSET = isTablet ? 100 : 65;

export const HEADER_SHAPE_WIDTH = getValueByWidthBreakPoints({ L: viewportWidth, XL: 975, XXL: 1200 })!;
export const HEADER_SHAPE_HEIGHT = HEADER_SHAPE_WIDTH * (34 / 75);
export const PROFILE_HEADER_HEIGHT = PORTRAIT_IMAGE_SIZE + TOP_INSET + USER_NAME_HEIGHT + MEMBER_SINCE_HEIGHT;

export const profileHeaderStyles = StyleSheet.create({
  container: { width: viewportWidth, height: PROFILE_HEADER_HEIGHT, alignItems: 'center', paddingTop: TOP_INSET },
  shape: {
    position: 'absolute',
    top: 0,
    right: 0,
    left: isAndroid ? 0 : getValueByWidthBreakPoints({ L: 0, XL: -140, XXL: -140 }),
    marginTop: getValueByWidthBreakPoints({ L: -20, XL: -160, XXL: -250 }),
  },
  settingsButton: {
    position: 'absolute',
    top: 55,
    right: 20,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
