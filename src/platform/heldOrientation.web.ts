import { onDeviceSignal } from './deviceSignals';
import type { HeldOrientationAdapter } from './heldOrientation';

export const heldOrientation: HeldOrientationAdapter = {
  onChange: (listener) => onDeviceSignal('orientation', listener),
};
