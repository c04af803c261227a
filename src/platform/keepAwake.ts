import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';

export type HoldScreenOn = (isOn: boolean) => Promise<void>;

const TAG = 'workout';

export const holdScreenOn: HoldScreenOn = (isOn) => (isOn ? activateKeepAwakeAsync(TAG) : deactivateKeepAwake(TAG));
