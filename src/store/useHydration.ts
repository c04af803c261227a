import { useState, useSyncExternalStore } from 'react';

import { useABTestingStore } from './modules/abTesting';
import { useAuthStore } from './modules/auth';
import { useFavoritesStore } from './modules/favorites';
import { useOnboardingStore } from './modules/onboarding';
import { useProfileStore } from './modules/userProfile';
import { useSettingsStore } from './modules/userSettings';
import type { LoadingStore } from './persistence';
import { useLegacyStateMigration } from './useLegacyStateMigration';

export function useStoreHydration({ persist }: LoadingStore): boolean {
  return useSyncExternalStore((onChange) => {
    const stops = [persist.onHydrate(onChange), persist.onFinishHydration(onChange)];
    return () => stops.forEach((stop) => stop());
  }, persist.hasHydrated);
}

/** True once the stores that every screen relies on are loaded, older saved state included. */
export function useHydration(): boolean {
  const [legacyMigrated, setLegacyMigrated] = useState(false);
  const loaded = [
    useStoreHydration(useProfileStore),
    useStoreHydration(useSettingsStore),
    useStoreHydration(useAuthStore),
    useStoreHydration(useFavoritesStore),
    useStoreHydration(useOnboardingStore),
    useStoreHydration(useABTestingStore),
  ];
  const storesHydrated = loaded.every(Boolean);
  useLegacyStateMigration(storesHydrated, setLegacyMigrated);
  return storesHydrated && legacyMigrated;
}
