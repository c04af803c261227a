import { useIsStarting } from '@/bootstrap/splash/useIsStarting';
import { useSteady } from '@/components/screen/useSteady';
import { useProgression } from './useProgression';

/**
 * `useSteady` for the banners above the week on the home screen. They stop changing once the week has appeared, or the app has
 * started, whichever is earlier. Otherwise a late banner would move today's workout under the member's finger.
 */
export function useSteadyAboveWeek<Value>(value: Value, id: unknown = value): Value {
  const { currentWeek, customWeek } = useProgression();
  const isStarting = useIsStarting(false);
  return useSteady(value, { id, isPageThere: !isStarting || (currentWeek !== null && !customWeek.loading) });
}
