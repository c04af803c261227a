import { useEffect, useEffectEvent } from 'react';

import { appState } from '@/platform/appState';

/** Runs the check at once, and again whenever the member comes back to the app. */
export function useCheckOnReturn(check: () => Promise<void>): void {
  const run = useEffectEvent(() => void check());
  useEffect(() => {
    run();
    return appState.onChange((state) => {
      if (state === 'active') run();
    });
  }, []);
}
