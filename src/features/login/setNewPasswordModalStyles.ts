import { StyleSheet } from 'react-native';

import { withAlpha } from '../../components/theme/colorMath';
import colors from '../../components/theme/colors';
import { baseFont, titleFont } from '../../components/theme/fonts';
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
  title: { fontFamily: titleFont.bold, fontSize: 17, textAlign: 'center', color: colors.v2.black3 },
  subtitle: {
    marginTop: 10,
    marginBottom: 26,
    fontFamily: baseFont.regular,
    fontSize: 14,
    lineHeight: 21,
    textAlign: 'center',
    color: withAlpha(colors.v2.black3, 0.8),
  },
  button: { marginHorizontal: 0 },
  secondButton: { marginTop: 14, marginHorizontal: 0 },
});
