import colors from '../../components/theme/colors';
import type { TabRouteName } from '../routeParams';

/** Left to right. The icon of a tab has the tab's name. */
export const tabRoutes: { name: TabRouteName; color: string }[] = [
  { name: 'Homepage', color: colors.violetDark },
  { name: 'Explore', color: colors.violetDark },
  { name: 'Recipes', color: colors.violetDark },
  { name: 'Blog', color: colors.violetDark },
  { name: 'Profile', color: colors.violetDark },
];
