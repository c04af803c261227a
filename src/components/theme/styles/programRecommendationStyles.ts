import { StyleSheet } from 'react-native';

import colors from '../colors';
import { headerHeight } from '../metrics';

const layer = { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 } as const;

export const programRecommendationStyles = StyleSheet.create({
  layer,
  layerCentered: { ...layer, alignItems: 'center', justifyContent: 'center' },
  container: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingTop: headerHeight,
    backgroundColor: colors.white,
  },
  filler: { flex: 1 },
});
