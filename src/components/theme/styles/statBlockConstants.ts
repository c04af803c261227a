import { StyleSheet } from 'react-native';

import { isAndroid } from '@/utils/os';
import { withAlpha } from '../colorMath';
import colors from '../colors';
import { getTextStyle } from '../looks';
import { shadows } from '../shadows';
import { commonStyles } from './commonStyles';

export const STAT_BLOCK_CONTAINER_OUTER_PADDING = 9;
/** Rough height of a card, with which the profile estimates where its graph comes into view. */
export const STAT_BLOCK_BASE_HEIGHT = 89;

const frame = { borderWidth: 1, borderColor: colors.white, borderRadius: 20 } as const;

export const statBlockStyles = StyleSheet.create({
  card: {
    ...frame,
    paddingHorizontal: 25,
    paddingVertical: 20,
    backgroundColor: isAndroid ? colors.white : withAlpha(colors.white, 0.65),
    boxShadow: shadows.card,
  },
  blur: { ...frame, ...commonStyles.absoluteFill, overflow: 'hidden' },
  container: { padding: STAT_BLOCK_CONTAINER_OUTER_PADDING },
  titleRow: { height: 40, flexDirection: 'row', alignItems: 'center' },
  title: { ...getTextStyle('caption'), color: colors.v2.black3 },
  editButton: {
    position: 'absolute',
    right: -6,
    bottom: 19,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
  editButtonCircle: {
    width: 42,
    height: 42,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 21,
    backgroundColor: colors.white,
    boxShadow: shadows.button,
  },
});
