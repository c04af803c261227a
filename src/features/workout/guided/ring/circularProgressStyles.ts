import { StyleSheet } from 'react-native';

import { withAlpha } from '@/components/theme/colorMath';
import colors from '@/components/theme/colors';
import { isLHeight, isXLWidth } from '@/components/theme/metrics';
import { commonStyles } from '@/components/theme/styles/commonStyles';

export const CIRCULAR_PROGRESS_SIZE = isXLWidth ? 170 : isLHeight ? 150 : 130;
export const PREV_NEXT_BTN_SIZE = isXLWidth ? 63 : 52;
const PLAY_BTN_SIZE = isXLWidth ? 63 : isLHeight ? 52 : 45;
export const VALUE_FONT_SIZE = isLHeight ? 45 : 35;

const roundButton = {
  width: PREV_NEXT_BTN_SIZE,
  height: PREV_NEXT_BTN_SIZE,
  ...commonStyles.centerContent,
  borderRadius: PREV_NEXT_BTN_SIZE / 2,
};

export const circularProgressStyles = StyleSheet.create({
  row: { flexDirection: 'row', ...commonStyles.centerContent },
  previous: { ...roundButton, backgroundColor: colors.v2.pinkUltraLight },
  hidden: { opacity: 0 },
  next: {
    ...roundButton,
    boxShadow: [{ offsetX: 10, offsetY: 10, blurRadius: 20, color: withAlpha(colors.black, 0.15) }],
  },
  nextAtLastSet: { borderWidth: 2, borderColor: colors.white },
  sparkles: { position: 'absolute', bottom: -8, left: -10 },
  ring: { width: CIRCULAR_PROGRESS_SIZE, height: CIRCULAR_PROGRESS_SIZE, marginHorizontal: isXLWidth ? 30 : 15 },
  /** Ten points at the bottom move the value up by five, away from the play button. */
  valuePlace: { ...commonStyles.absoluteFill, bottom: 10 },
  centre: { flex: 1, ...commonStyles.centerContent },
  playPlace: {
    position: 'absolute',
    top: CIRCULAR_PROGRESS_SIZE / 2 + PLAY_BTN_SIZE / 2 + 5,
    alignSelf: 'center',
  },
  play: {
    width: PLAY_BTN_SIZE,
    height: PLAY_BTN_SIZE,
    flexDirection: 'row',
    gap: 6,
    ...commonStyles.centerContent,
    borderWidth: 2,
    borderRadius: PLAY_BTN_SIZE / 2,
    backgroundColor: colors.v2.pinkUltraLight,
  },
  pauseBar: { width: 6, height: 20, borderRadius: 1 },
  playMark: { marginLeft: 4 },
});
