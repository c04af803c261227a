import type { ViewProps } from 'react-native';

/** Spread on a button within a text field. A touch on a phone leaves the field its focus by itself. */
export const keepInputFocus: ViewProps = {};
