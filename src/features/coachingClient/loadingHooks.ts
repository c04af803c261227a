import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { appState } from '@/platform/appState';
import { useToday } from '@/utils/useToday';
import { useFetchAndSynchronize } from './useFetchAndSynchronize';

/** For the homepage: loads today when its host appears, then sends the week. */
export function useLoadTodayCoachingClientHealthData(): void {
  const { loadHealthData, syncLastWeek } = useFetchAndSynchronize();
  const load = useEffectEvent(() => loadHealthData('on-launch').then(syncLastWeek));
  useEffect(() => {
    void load();
  }, []);
}

/** For the dashboard: loads everything each time it gains focus or a day begins, and sends the day once more when it closes. */
export function useLoadCoachingClientDashboard(): void {
  const { fetchAndSynchronizeDashboard, fetchAndSynchronizeHealthData } = useFetchAndSynchronize();
  const load = useEffectEvent(() => fetchAndSynchronizeDashboard({ withLoader: false, from: 'dashboard' }));
  const sync = useEffectEvent(() => fetchAndSynchronizeHealthData('dashboard'));
  const isFocused = useIsFocused();
  const today = useToday();
  useEffect(() => {
    if (isFocused) void load();
  }, [isFocused, today]);
  useEffect(() => () => void sync(), []);
}

/** While its host lives, each return to the app loads today and sends it. */
export function useLoadAndSyncWhenAppBecomeActive(): void {
  const { fetchAndSynchronizeHealthData } = useFetchAndSynchronize();
  const sync = useEffectEvent(() => fetchAndSynchronizeHealthData('become-active'));
  useEffect(
    () =>
      appState.onChange((state) => {
        if (state === 'active') void sync();
      }),
    [],
  );
}
