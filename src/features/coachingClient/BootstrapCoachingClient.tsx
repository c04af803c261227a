import { useLoadAndSyncWhenAppBecomeActive } from './loadingHooks';

function useCoachingClientInitialization(): void {
  useLoadAndSyncWhenAppBecomeActive();
}

/** Keeps a coaching client's health data in step. It draws nothing. */
export function BootstrapCoachingClient() {
  useCoachingClientInitialization();
  return null;
}
