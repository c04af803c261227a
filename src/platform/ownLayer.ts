import type { ViewStyle } from 'react-native';

/** For what moves with every frame of a scroll. A phone moves views without painting them anew. */
export const ownLayer: ViewStyle = {};
