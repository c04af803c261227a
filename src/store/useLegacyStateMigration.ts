import { useEffect, useState } from 'react';

import { currentSession } from '@/api/memberSession';
import { captureException } from '@/utils/analytics';
import { copyLegacyState } from './legacyState';
import { useAuthStore } from './modules/auth';
import { useProfileStore } from './modules/userProfile';

/** Copies what the first versions of the app saved, once. The app starts whatever becomes of it. */
export function useLegacyStateMigration(storesHydrated: boolean, setLegacyMigrated: (done: boolean) => void): void {
  const [session] = useState(currentSession);
  useEffect(() => {
    if (!storesHydrated) return;
    copyLegacyState()
      // Where the phone was slow to tell, somebody may have begun to sign in: only half of it is here yet.
      .then(() => (session.isCurrent ? dropHalfSession() : undefined))
      .catch((error) => captureException(error, 'legacy-state-migration'))
      .finally(() => setLegacyMigrated(true));
  }, [storesHydrated, setLegacyMigrated, session]);
}

/**
 * A session, its two tokens and her profile come and go together. An interrupted sign-in or sign-out leaves some of them alone,
 * as does a phone that keeps the secrets of a removed app; a backup brings a session back without its token.
 */
export async function dropHalfSession(): Promise<void> {
  const { connected, accessToken, refreshToken, dropSession } = useAuthStore.getState();
  const isAnyoneLeft = accessToken || refreshToken || useProfileStore.getState().id;
  const isWhole = connected ? accessToken && refreshToken : !isAnyoneLeft;
  if (!isWhole) await dropSession();
}
