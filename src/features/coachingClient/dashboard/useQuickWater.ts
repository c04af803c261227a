import { useRef, useState } from 'react';

import { useDialog } from '@/components/dialogs/useDialog';
import { useHaptics } from '@/components/press/useHaptics';
import { I18n } from '@/localisation/I18n';
import { logEvent } from '@/utils/analytics';
import { now } from '@/utils/clock';
import { toDayKey } from '../healthWindows';
import { loadDay } from '../loadDay';
import { useCoachingClient } from '../useCoachingClient';
import { useUpdateWaterIntake } from '../waterIntake/useUpdateWaterIntake';
import { saveBurst } from './saveBurst';

const isTodayKnown = () => useCoachingClient.getState().day === toDayKey(new Date(now()));

/** Adds to today's water with a tap. Quick taps add up; the figure changes once the backend has the new total. */
export function useQuickWater(): (amount: number) => void {
  const { openToast } = useDialog();
  const { triggerHaptic } = useHaptics();
  const { update } = useUpdateWaterIntake();
  const [burst] = useState(() => saveBurst<number>(500, (value) => update({ value })));
  const total = useRef(0);
  const load = useRef<Promise<void>>(undefined);

  const add = (amount: number) => {
    total.current = (burst.isBusy() ? total.current : useCoachingClient.getState().water) + amount;
    void logEvent('water-intake-dashboard-quick-add', { value: total.current });
    burst.push(total.current);
  };
  return (amount) => {
    triggerHaptic('impactLight');
    if (isTodayKnown()) {
      add(amount);
      return;
    }
    // A total that begins at 0 or with yesterday's water would erase what she drank today.
    load.current ??= loadDay('all-data', false).finally(() => {
      load.current = undefined;
    });
    load.current.then(
      () => {
        if (isTodayKnown()) add(amount);
      },
      () => openToast({ toastProps: { message: I18n.t('app.fetchError'), type: 'warning' }, toastDuration: 5000 }),
    );
  };
}
