import { useIsStarting } from '@/bootstrap/splash/useIsStarting';
import { useSteady } from '@/components/screen/useSteady';
import { useProgression } from './useProgression';

/**
 * For each banner above her week: a late one doesn't push today's workout away from under her finger. A week that takes
 * long is not waited for: the other banners, and what lies below, can be pressed meanwhile.
 */
export function useSteadyAboveWeek<Value>(value: Value, id: unknown = value): Value {
  const { currentWeek, customWeek } = useProgression();
  const isStarting = useIsStarting(false);
  return useSteady(value, { id, isPageThere: !isStarting || (currentWeek !== null && !customWeek.loading) });
}
