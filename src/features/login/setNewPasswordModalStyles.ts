import { StyleSheet } from 'react-native';

import { withAlpha } from '../../components/theme/colorMath';
import colors from '../../components/theme/colors';
import { getTextStyle } from '../../components/theme/looks';
import { CONTAINER_SIZES, iosHomeIndicatorOffset, viewportWidth } from '../../components/theme/metrics';

export const setNewPasswordModalStyles = StyleSheet.create({
  sheet: {
    alignItems: 'center',
    width: viewportWidth,
    paddingTop: 48,
    paddingHorizontal: 30,
    paddingBottom: iosHomeIndicatorOffset + 24,
    backgroundColor: colors.white,
  },
  column: { width: '100%', maxWidth: CONTAINER_SIZES.L },
  title: { ...getTextStyle('subtitle', { size: 17, weight: 'bold' }), textAlign: 'center', color: colors.v2.black3 },
  subtitle: {
    marginTop: 10,
    marginBottom: 26,
    ...getTextStyle('body'),
    lineHeight: 21,
    textAlign: 'center',
    color: withAlpha(colors.v2.black3, 0.8),
  },
  button: { marginHorizontal: 0 },
  secondButton: { marginTop: 14, marginHorizontal: 0 },
});
