import type { ViewProps } from 'react-native';

/** A browser moves the focus to what is pressed, unless it is told not to. */
export const keepInputFocus = { onMouseDown: (event: Event) => event.preventDefault() } as ViewProps;
