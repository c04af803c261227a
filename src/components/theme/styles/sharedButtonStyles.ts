import { StyleSheet } from 'react-native';

import { isAndroid } from '@/utils/os';
import colors from '../colors';
import { getTextStyle } from '../looks';
import { isLWidth, isMWidth } from '../metrics';
import { commonStyles } from './commonStyles';

export const BLUE_GRADIENT_COLORS = [colors.blueLight, colors.blueDark] as const;
export const PINK_GRADIENT_COLORS = [colors.orange, colors.pink] as const;
export const PURPLE_GRADIENT_COLORS = [colors.pink2, colors.purple] as const;
export const YELLOW_GRADIENT_COLORS = ['#E7C068', '#F8DD81'] as const;
/** The gradient of the main action on a screen. */
export const PURPLE_WORKOUT_GRADIENT_COLORS = [colors.v2.purple, colors.v2.purple2] as const;

const FRAME_OFFSET = 15;

export const sharedButtonStyles = StyleSheet.create({
  offsetFrame: {
    position: 'absolute',
    top: FRAME_OFFSET,
    right: 0,
    bottom: 0,
    left: FRAME_OFFSET,
    borderWidth: isAndroid ? StyleSheet.hairlineWidth : 1,
    borderColor: colors.white,
    borderRadius: 20,
  },
  offsetFrameWhite: { borderColor: colors.violetDark },
  containerWithFrame: { paddingRight: 10, paddingBottom: 10 },
  content: { padding: 15, borderRadius: 20, backgroundColor: colors.white },
  gradient: { ...commonStyles.absoluteFill, borderRadius: 20 },
  icon: { width: 30, height: 30 },
  label: {
    ...getTextStyle('cardTitle', { size: isLWidth ? 21 : isMWidth ? 18 : 17 }),
    letterSpacing: 0.5,
    color: colors.white,
  },
});
