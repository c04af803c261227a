import type { ViewStyle } from 'react-native';

/** A browser would paint a moving element, and what lies around it, anew for every frame. */
export const ownLayer = { willChange: 'transform' } as ViewStyle;
