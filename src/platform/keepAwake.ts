import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';

/** The screen stays on as long as one of its holders, each with a name of its own, wants it. */
export type HoldScreenOn = (holder: string, isOn: boolean) => Promise<void>;

const holders = new Set<string>();

export const holdScreenOn: HoldScreenOn = (holder, isOn) => {
  if (isOn) holders.add(holder);
  else holders.delete(holder);
  return isOn ? activateKeepAwakeAsync(holder) : deactivateKeepAwake(holder);
};

/** Before the scripts start anew: the phone forgets the holders with them, and the screen would stay on for good. */
export async function releaseScreen(): Promise<void> {
  await Promise.all([...holders].map((holder) => holdScreenOn(holder, false)));
}
