import { useEffect, useRef, type RefObject } from 'react';
import { Dimensions, type View } from 'react-native';

const buttons = new Set<RefObject<View | null>>();

/** Give the ref to a button at the foot of a page: toasts stand above it, so that she can press it at once. */
export function usePinnedButton() {
  const button = useRef<View>(null);
  useEffect(() => {
    buttons.add(button);
    return () => void buttons.delete(button);
  }, []);
  return button;
}

/** Tells how far up from the lower edge of the screen the button of the newest page reaches. */
export function measurePinnedButton(tell: (height: number) => void) {
  const newest = [...buttons].at(-1)?.current;
  if (!newest) {
    tell(0);
    return;
  }
  const screenHeight = Dimensions.get('window').height;
  newest.measureInWindow((_x, y) => {
    const height = screenHeight - y;
    // In the upper half no toast reaches it.
    tell(height > 0 && height < screenHeight / 2 ? height : 0);
  });
}
