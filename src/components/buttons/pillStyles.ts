import { StyleSheet } from 'react-native';

import colors from '../theme/colors';
import { getTextStyle } from '../theme/looks';
import { dropShadow } from '../theme/shadows';

export const PILL_RADIUS = 28;

/** The purple pill of the main actions. */
export const pillStyles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 19,
    borderRadius: PILL_RADIUS,
    backgroundColor: colors.v2.purple,
    boxShadow: dropShadow(15, 20, colors.v2.purple, 0.25),
  },
  gradient: { borderRadius: PILL_RADIUS },
  label: {
    flexShrink: 1,
    ...getTextStyle('cardTitle', { size: 14 }),
    textAlign: 'center',
    color: colors.white,
  },
});
