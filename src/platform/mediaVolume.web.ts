import { onDeviceSignal } from './deviceSignals';
import type { OnMediaVolume } from './mediaVolume';

export const onMediaVolume: OnMediaVolume = (listener) => onDeviceSignal('mediaVolume', listener);
