import { requireOptionalNativeModule } from 'expo';
import { Accelerometer } from 'expo-sensors';

import type { ScreenOrientation } from './orientation';

export interface HeldOrientationAdapter {
  /** How she holds the phone, whatever the screen is locked to. Nothing is told while it lies flat. */
  onChange(listener: (orientation: ScreenOrientation) => void): () => void;
}

/** Of gravity, along the side that hangs down. */
const CLEARLY = 0.75;

/** Some tablets measure from landscape, not from upright. */
const naturalPosition = requireOptionalNativeModule<{ isLandscape(): boolean }>('NaturalPosition');

export const heldOrientation: HeldOrientationAdapter = {
  onChange(listener) {
    let last: ScreenOrientation | undefined;
    Accelerometer.setUpdateInterval(200);
    const [sideways, upright]: ScreenOrientation[] = naturalPosition?.isLandscape()
      ? ['portrait', 'landscape']
      : ['landscape', 'portrait'];
    const subscription = Accelerometer.addListener(({ x, y }) => {
      const held = Math.abs(x) > CLEARLY ? sideways : Math.abs(y) > CLEARLY ? upright : last;
      if (!held || held === last) return;
      last = held;
      listener(held);
    });
    return () => subscription.remove();
  },
};
