import { View } from 'react-native';

import { thumbnailStyles } from './LandingThumbnail';

/** Pushes its column down by one picture. */
export function LandingThumbnailPlaceholder() {
  return <View style={thumbnailStyles.place} />;
}
