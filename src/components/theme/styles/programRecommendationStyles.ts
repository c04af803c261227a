import { StyleSheet } from 'react-native';

import colors from '../colors';
import { headerHeight } from '../metrics';
import { commonStyles } from './commonStyles';

export const programRecommendationStyles = StyleSheet.create({
  layer: commonStyles.absoluteFill,
  layerCentered: { ...commonStyles.absoluteFill, ...commonStyles.centerContent },
  container: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingTop: headerHeight,
    backgroundColor: colors.white,
  },
  filler: { flex: 1 },
});
