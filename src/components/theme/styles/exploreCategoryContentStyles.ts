import { StyleSheet } from 'react-native';

import colors from '../colors';
import { getTextStyle } from '../looks';
import { headerHeight, isXLWidth, TABBAR_HEIGHT as BOTTOM_BAR_HEIGHT, viewportHeight, viewportWidth } from '../metrics';
import { dropShadow } from '../shadows';
import { TAB_BAR_HEIGHT as TOP_BAR_HEIGHT } from './exploreLayoutStyles';
import { filterableListStyles } from './filterableListStyles';

const { title, ...sharedWithLists } = filterableListStyles;

export const exploreCategoryContentStyles = {
  ...sharedWithLists,
  ...StyleSheet.create({
    title: { ...title, paddingRight: 0 },
    content: {
      width: viewportWidth,
      maxWidth: 680,
      minHeight: viewportHeight,
      alignSelf: 'center',
      paddingTop: headerHeight,
      paddingHorizontal: 16,
    },
    contentInSearch: { paddingTop: TOP_BAR_HEIGHT, paddingBottom: BOTTOM_BAR_HEIGHT },
    columns: { justifyContent: 'space-between' },
    item: {
      maxWidth: isXLWidth ? 305 : undefined,
      boxShadow: dropShadow(10, 20, '#322563', 0.25),
    },
    favoriteButton: {
      position: 'absolute',
      top: 38,
      left: -22,
      width: 44,
      height: 44,
      alignItems: 'center',
      justifyContent: 'center',
    },
    favoriteButtonCircle: {
      width: 36,
      height: 36,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 18,
      backgroundColor: colors.white,
    },
    thumbnail: { width: 100, aspectRatio: 5 / 6 },
    /** For recovery workouts. */
    thumbnailRecovery: { width: 120, aspectRatio: 1 },
    itemContent: { marginLeft: -40, borderRadius: 20, backgroundColor: colors.white },
    itemTitle: { ...getTextStyle('cardTitle'), color: colors.v2.black3 },
    itemDetails: { ...getTextStyle('badge', { weight: 'regular' }), color: '#828282' },
    tag: { ...getTextStyle('caption', { size: 8 }), color: colors.white },
    floatingFilterButton: { top: headerHeight },
    floatingFilterButtonInSearch: { top: TOP_BAR_HEIGHT },
    headerGradient: { position: 'absolute', top: 0, width: viewportWidth, height: headerHeight },
    headerGradientInSearch: { height: TOP_BAR_HEIGHT },
  }),
};
