import { StyleSheet } from 'react-native';

import colors from '@/components/theme/colors';
import { CONTAINER_SIZES, iosHomeIndicatorOffset, viewportWidth } from '@/components/theme/metrics';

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
  subtitle: { marginTop: 10, marginBottom: 26 },
  button: { marginHorizontal: 0 },
  secondButton: { marginTop: 14, marginHorizontal: 0 },
});
