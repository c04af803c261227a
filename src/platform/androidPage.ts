import { startActivityAsync } from 'expo-intent-launcher';

const FLAG_ACTIVITY_NEW_TASK = 0x10000000;

/**
 * Opens a page of Android or of another app; fails when there is none. It opens as an app of its own: else it would lie over
 * Veza when she comes back by Veza's icon.
 */
export async function openAndroidPage(action: string, details: { category?: string; data?: string }): Promise<void> {
  await startActivityAsync(action, { ...details, flags: FLAG_ACTIVITY_NEW_TASK });
}
