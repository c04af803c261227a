import { StyleSheet } from 'react-native';

import colors from '../colors';
import { baseFont, titleFont } from '../fonts';
import { CONTAINER_SIZES, isXLWidth, viewportWidth } from '../metrics';
import { shadows } from '../shadows';

export const filterableListStyles = StyleSheet.create({
  header: { marginBottom: 20 },
  title: {
    paddingRight: 115,
    fontFamily: titleFont.bold,
    fontSize: 20,
    textTransform: 'capitalize',
    opacity: 0.9,
    color: colors.v2.black3,
  },
  results: { minHeight: 20, flexDirection: 'row', alignItems: 'center' },
  resultsCount: {
    fontFamily: baseFont.regular,
    fontSize: 14,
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
    fontFamily: baseFont.regular,
    fontSize: 8,
    textTransform: 'uppercase',
    color: colors.v2.black3,
  },
  activeFilterClose: { width: 6, height: 6, marginLeft: 5 },
  filterButtonContainer: {
    position: 'absolute',
    right: isXLWidth ? (viewportWidth - CONTAINER_SIZES.XL) / 2 - 20 : 0,
    paddingHorizontal: 16,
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
    fontFamily: titleFont.semibold,
    fontSize: 12,
    textTransform: 'uppercase',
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
  filterCounterLabel: { fontFamily: baseFont.bold, fontSize: 10, color: colors.white },
});
