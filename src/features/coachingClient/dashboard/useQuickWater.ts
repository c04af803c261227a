import { useRef, useState } from 'react';

import { useHaptics } from '../../../components/press/useHaptics';
import { logEvent } from '../../../utils/analytics';
import { useCoachingClient } from '../useCoachingClient';
import { useUpdateWaterIntake } from '../waterIntake/useUpdateWaterIntake';
import { saveBurst } from './saveBurst';

/** Adds to today's water with a tap. Quick taps add up; the figure changes once the backend has the new total. */
export function useQuickWater(): (amount: number) => void {
  const { triggerHaptic } = useHaptics();
  const { update } = useUpdateWaterIntake();
  const setSavedWater = useCoachingClient((client) => client.setSavedWater);
  const [burst] = useState(() =>
    saveBurst<number>(500, (value) => update({ value, onSuccess: () => setSavedWater(value) })),
  );
  const total = useRef(0);

  return (amount) => {
    total.current = (burst.isBusy() ? total.current : useCoachingClient.getState().water) + amount;
    triggerHaptic('impactLight');
    void logEvent('water-intake-dashboard-quick-add', { value: total.current });
    burst.push(total.current);
  };
}
