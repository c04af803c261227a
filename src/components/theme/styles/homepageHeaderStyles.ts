import { StyleSheet } from 'react-native';

import { deviceFacts } from '@/platform/deviceFacts';
import colors from '../colors';
import { getTextStyle } from '../looks';
import { isTablet, notchOffset, statusBarOffset } from '../metrics';
import { unreadBadgeStyles } from './unreadBadgeStyles';

const hasPlainNotch = deviceFacts.hasNotch && !deviceFacts.hasDynamicIsland;

export const HOMEPAGE_HEADER_HEIGHT = (hasPlainNotch ? 1.5 * notchOffset : statusBarOffset) + (isTablet ? 100 : 50);

export const homepageHeaderStyles = {
  ...StyleSheet.create({
    container: {
      height: HOMEPAGE_HEADER_HEIGHT,
      flexDirection: 'row',
      alignItems: 'flex-end',
      justifyContent: 'space-between',
      paddingTop: statusBarOffset,
      paddingHorizontal: 20,
    },
    greeting: { ...getTextStyle('heading', { size: 24, weight: 'regular' }), color: colors.v2.black4 },
    supportButton: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  }),
  unreadBadge: unreadBadgeStyles.badge,
  unreadCount: unreadBadgeStyles.count,
};
