import { StyleSheet } from 'react-native';

import colors from '../colors';
import { titleFont } from '../fonts';
import { dropShadow } from '../shadows';
import { unreadBadgeStyles } from './unreadBadgeStyles';

export const TAB_HEIGHT = 43;
export const TAB_MARGIN = 5;
export const TAB_BORDER_RADIUS = 12;

const label = {
  fontFamily: titleFont.bold,
  fontSize: 13,
  textAlign: 'center',
  textTransform: 'uppercase',
} as const;

export const headerTabStyles = {
  ...StyleSheet.create({
    tab: { height: TAB_HEIGHT, marginHorizontal: TAB_MARGIN, alignItems: 'center', justifyContent: 'center' },
    label: { ...label, color: colors.grayLight2 },
    labelActive: { ...label, color: colors.white },
    activePill: {
      height: TAB_HEIGHT,
      borderRadius: 7,
      backgroundColor: colors.v2.purple,
      boxShadow: dropShadow(10, 25, colors.v2.purple, 0.4),
    },
    inactivePill: { height: TAB_HEIGHT, borderRadius: 12, backgroundColor: '#f0f0f0' },
  }),
  unreadBadge: unreadBadgeStyles.badge,
  unreadCount: unreadBadgeStyles.count,
};
