import { StyleSheet } from 'react-native';

import { CONTAINER_SIZES } from '../theme/metrics';
import { STAT_BLOCK_CONTAINER_OUTER_PADDING } from '../theme/styles/statBlockConstants';

const SIDE = 11;

/** How the profile lays out its statistics blocks. */
export const statListStyles = StyleSheet.create({
  container: {
    width: '100%',
    maxWidth: CONTAINER_SIZES.L + 2 * (STAT_BLOCK_CONTAINER_OUTER_PADDING + SIDE),
    alignSelf: 'center',
    paddingHorizontal: SIDE,
  },
  line: { flexDirection: 'row', justifyContent: 'space-between' },
  tips: { minHeight: 100, margin: 6 },
  errorMessage: { marginBottom: 30, paddingHorizontal: STAT_BLOCK_CONTAINER_OUTER_PADDING },
  informationIcon: { marginRight: 6 },
  bodyMeasurements: { marginTop: 46 },
});
