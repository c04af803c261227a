import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';

/** The screen stays on as long as one of its holders, each with a name of its own, wants it. */
export type HoldScreenOn = (holder: string, isOn: boolean) => Promise<void>;

export const holdScreenOn: HoldScreenOn = (holder, isOn) => (isOn ? activateKeepAwakeAsync(holder) : deactivateKeepAwake(holder));
