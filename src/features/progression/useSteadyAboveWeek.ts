import { useSteady } from '@/components/screen/useSteady';
import { useProgression } from './useProgression';

/** For each banner above her week: a late one doesn't push today's workout away from under her finger. */
export function useSteadyAboveWeek<Value>(value: Value, id: unknown = value): Value {
  const { currentWeek, customWeek } = useProgression();
  return useSteady(value, { id, isPageThere: currentWeek !== null && !customWeek.loading });
}
