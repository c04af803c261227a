import { StyleSheet } from 'react-native';

import colors from '../colors';
import { baseFont } from '../fonts';

/** The badge at the corner of a tab or of the support button, such as the number of unread messages. */
export const unreadBadgeStyles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: -9,
    left: 15,
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.white,
    borderRadius: 12,
    backgroundColor: colors.red,
  },
  count: { fontFamily: baseFont.bold, fontSize: 10, color: colors.white },
});
