import { onDeviceSignal } from './deviceSignals';
import type { OnDisplaySizeChange } from './displaySize';

export const onDisplaySizeChange: OnDisplaySizeChange = (listener) => onDeviceSignal('displaySize', listener);
