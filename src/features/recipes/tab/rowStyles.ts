import { StyleSheet } from 'react-native';

import { CONTAINER_SIZES, isXLWidth, viewportWidth } from '@/components/theme/metrics';

const SIDE = 20;

/** The rows of the recipes tab: headings in the column of the page, cards from its left edge on. */
export const rowStyles = StyleSheet.create({
  heading: {
    width: '100%',
    maxWidth: CONTAINER_SIZES.XL + (isXLWidth ? 0 : 2 * SIDE),
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: 10,
    paddingHorizontal: isXLWidth ? 0 : SIDE,
  },
  title: { flex: 1, textTransform: 'capitalize' },
  // Room for the shadows of the cards.
  scroll: { paddingTop: 10, paddingBottom: 24, paddingHorizontal: isXLWidth ? (viewportWidth - CONTAINER_SIZES.XL) / 2 : SIDE },
});
