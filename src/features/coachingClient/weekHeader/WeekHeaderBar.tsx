import { StyleSheet, View } from 'react-native';

import { headerOffsetHeight } from '@/components/header/headerLayout';
import { baseHeaderHeight } from '@/components/theme/metrics';
import { LayoutHeader } from '../DashboardHeader';
import { DashboardWeekHeader, DATE_PILL_HEIGHT, type WeekHeaderProps } from './DashboardWeekHeader';

/** The dark top of a coaching screen that shows one day, with its way out. Its `Screen` wants `statusBar="light"`. */
export const WeekHeaderBar = (week: WeekHeaderProps) => (
  <View style={styles.bar}>
    <LayoutHeader mode="closeWhite" seeThrough theme="dark" />
    <DashboardWeekHeader {...week} />
  </View>
);

const SHADOW = 'rgba(54, 44, 128, 0.2)';

const styles = StyleSheet.create({
  bar: {
    // Over what scrolls below: its shadow falls there.
    zIndex: 1,
    // The date stands beside the way out.
    paddingTop: headerOffsetHeight + (baseHeaderHeight - DATE_PILL_HEIGHT) / 2,
    paddingBottom: 18,
    boxShadow: [
      { offsetX: 0, offsetY: 4, blurRadius: 12, color: SHADOW },
      { offsetX: 0, offsetY: 12, blurRadius: 32, color: SHADOW },
    ],
  },
});
