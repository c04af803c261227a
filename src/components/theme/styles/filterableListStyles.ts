import { StyleSheet } from 'react-native';

import colors from '../colors';
import { getTextStyle } from '../looks';
import { CONTAINER_SIZES, isXLWidth, viewportWidth } from '../metrics';
import { shadows } from '../shadows';

const FILTER_BUTTON_PADDING = 16;
/** On a wide window, the filter button ends this far beyond the centred list. */
const FILTER_BUTTON_OVERHANG = 4;

export const filterableListStyles = StyleSheet.create({
  header: { marginBottom: 20 },
  title: {
    // Keeps the title clear of the filter button.
    paddingRight: 115,
    ...getTextStyle('title'),
    textTransform: 'capitalize',
    opacity: 0.9,
    color: colors.v2.black3,
  },
  results: { minHeight: 20, flexDirection: 'row', alignItems: 'center' },
  resultsCount: {
    ...getTextStyle('body'),
    textTransform: 'lowercase',
    color: colors.v2.black3,
  },
  activeFilter: {
    flexDirection: 'row',
    alignItems: 'center',
    marginLeft: 8,
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderWidth: 1,
    borderColor: colors.v2.black3,
    borderRadius: 20,
  },
  activeFilterLabel: {
    ...getTextStyle('caption', { size: 8 }),
    color: colors.v2.black3,
  },
  activeFilterClose: { width: 6, height: 6, marginLeft: 5 },
  filterButtonContainer: {
    position: 'absolute',
    right: isXLWidth ? (viewportWidth - CONTAINER_SIZES.XL) / 2 - (FILTER_BUTTON_OVERHANG + FILTER_BUTTON_PADDING) : 0,
    paddingHorizontal: FILTER_BUTTON_PADDING,
  },
  filterButton: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 18,
    paddingVertical: 15,
    borderRadius: 30,
    backgroundColor: colors.white,
    boxShadow: shadows.button,
  },
  filterButtonLabel: {
    ...getTextStyle('label', { size: 12, weight: 'semibold' }),
    color: colors.black,
  },
  filterButtonIcon: { width: 14, height: 13, marginRight: 8 },
  filterCounter: {
    position: 'absolute',
    top: -4,
    right: -5,
    width: 22,
    height: 22,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: colors.white,
    borderRadius: 11,
    overflow: 'hidden',
  },
  filterCounterLabel: { ...getTextStyle('badge'), color: colors.white },
});
