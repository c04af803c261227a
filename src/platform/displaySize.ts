import { Dimensions, PixelRatio, Platform } from 'react-native';

/** Tells it once. */
export type OnDisplaySizeChange = (listener: () => void) => () => void;

const pixelsPerPoint = PixelRatio.get();

/** How large the phone draws everything. An iPhone starts its apps anew for it; Android tells the running one. */
export const onDisplaySizeChange: OnDisplaySizeChange = (listener) => {
  if (Platform.OS !== 'android') return () => undefined;
  const subscription = Dimensions.addEventListener('change', () => {
    if (PixelRatio.get() === pixelsPerPoint) return;
    subscription.remove();
    listener();
  });
  return () => subscription.remove();
};
