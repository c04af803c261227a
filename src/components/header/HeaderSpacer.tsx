import { View } from 'react-native';

import { headerHeight, isTablet } from '../theme/metrics';

/** First in a screen's content: what follows starts below the header. */
export function HeaderSpacer() {
  return <View style={{ height: headerHeight + (isTablet ? 35 : 0) }} />;
}
