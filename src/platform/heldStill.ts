import type { ViewStyle } from 'react-native';

/** For the content of a page that doesn't scroll: a browser would still scroll it to whatever takes the focus outside. */
export const heldStill: ViewStyle = {};
