import type { View } from 'react-native';

export interface KeyboardFocus {
  /** Remembers which control has the keyboard; the answer gives it back. */
  hold: () => () => void;
  /** Brings the keyboard into a dialog that has opened, and names it by its heading unless it has a name. */
  enter: (dialog: View | null) => (() => void) | undefined;
}

/** A phone's screen reader finds its way into a dialog and out again by itself. */
export const keyboardFocus: KeyboardFocus = { hold: () => () => undefined, enter: () => undefined };
