import { Dimensions, PixelRatio, Platform } from 'react-native';

import { deviceFacts } from './deviceFacts';

/** Tells it once. */
export type OnDisplaySizeChange = (listener: () => void) => () => void;

/** How large the phone draws everything. An iPhone starts its apps anew for it; Android tells the running one. */
export const onDisplaySizeChange: OnDisplaySizeChange = (listener) => {
  if (Platform.OS !== 'android') return () => undefined;
  const compare = () => {
    if (PixelRatio.get() === deviceFacts.pixelsPerPoint) return;
    subscription.remove();
    listener();
  };
  const subscription = Dimensions.addEventListener('change', compare);
  // Beside the phone's settings she can have moved the slider on while the app was starting.
  compare();
  return () => subscription.remove();
};
