import { onDeviceSignal } from './deviceSignals';
import type { OnHeadphonesGone } from './headphones';

export const onHeadphonesGone: OnHeadphonesGone = (listener) => onDeviceSignal('headphonesGone', listener);
