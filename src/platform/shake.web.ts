import { onDeviceSignal } from './deviceSignals';
import type { OnShake } from './shake';

export const onShake: OnShake = (listener) => onDeviceSignal('shake', listener);
