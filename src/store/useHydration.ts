import { useEffect, useState, useSyncExternalStore } from 'react';

import { appState } from '@/platform/appState';
import { useABTestingStore } from './modules/abTesting';
import { useAuthStore } from './modules/auth';
import { useFavoritesStore } from './modules/favorites';
import { useOnboardingStore } from './modules/onboarding';
import { useProfileStore } from './modules/userProfile';
import { useSettingsStore } from './modules/userSettings';
import { useWaitingPictures } from './modules/waitingPictures';
import type { LoadingStore } from './persistence';
import { useLegacyStateMigration } from './useLegacyStateMigration';

export function useStoreHydration({ persist }: LoadingStore): boolean {
  return useSyncExternalStore((onChange) => {
    const stops = [persist.onHydrate(onChange), persist.onFinishHydration(onChange)];
    return () => stops.forEach((stop) => stop());
  }, persist.hasHydrated);
}

/** In seconds that she sees: an iPhone starts apps before it tells them anything, perhaps hours before she looks. */
const PATIENCE = 5;

function useIsPatienceOver(isLoaded: boolean): boolean {
  const [isOver, setIsOver] = useState(false);
  useEffect(() => {
    if (isLoaded) return undefined;
    let secondsLeft = PATIENCE;
    const clock = setInterval(() => {
      if (appState.current() === 'active') secondsLeft -= 1;
      if (secondsLeft === 0) setIsOver(true);
    }, 1000);
    return () => clearInterval(clock);
  }, [isLoaded]);
  return isOver;
}

/**
 * True once the stores that every screen relies on are loaded, older saved state included. Where the phone goes on refusing
 * to tell, she may sign in anew; until she does, she is in as before as soon as it tells.
 */
export function useHydration(): boolean {
  const [legacyMigrated, setLegacyMigrated] = useState(false);
  const loaded = [
    useStoreHydration(useProfileStore),
    useStoreHydration(useSettingsStore),
    useStoreHydration(useAuthStore),
    useStoreHydration(useFavoritesStore),
    useStoreHydration(useOnboardingStore),
    useStoreHydration(useABTestingStore),
    // Photos of a session that is only half here must go with it.
    useStoreHydration(useWaitingPictures),
  ];
  const storesHydrated = loaded.every(Boolean);
  useLegacyStateMigration(storesHydrated, setLegacyMigrated);
  const isPatienceOver = useIsPatienceOver(storesHydrated);
  return (storesHydrated && legacyMigrated) || isPatienceOver;
}
