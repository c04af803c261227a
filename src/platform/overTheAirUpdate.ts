import { channel, runtimeVersion, updateId } from 'expo-updates';

export interface OverTheAirUpdate {
  id: string | null;
  channel: string | null;
  runtimeVersion: string | null;
}

/** Which scripts run: an update that came over the air, or those the app was built with. */
export const overTheAirUpdate: OverTheAirUpdate = { id: updateId, channel, runtimeVersion };
