import { requireNativeModule } from 'expo';

interface AndroidPages {
  open(action: string, category?: string, data?: string): Promise<void>;
}

/** Opens a page of Android or of another app, see modules/android-pages; fails when there is none. */
export async function openAndroidPage(action: string, { category, data }: { category?: string; data?: string }): Promise<void> {
  await requireNativeModule<AndroidPages>('AndroidPages').open(action, category, data);
}
