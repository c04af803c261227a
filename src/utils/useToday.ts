import { isSameDay } from 'date-fns/isSameDay';
import { useEffect, useState } from 'react';

import { appState } from '@/platform/appState';
import { now } from './clock';
import { onEvery } from './useNow';

const MINUTE = 60_000;

/** A moment of the present day, in milliseconds. It changes only with the day, also when the app slept past midnight. */
export function useToday(): number {
  const [moment, setMoment] = useState(now);
  useEffect(() => {
    const renew = () => setMoment((last) => (isSameDay(last, now()) ? last : now()));
    const stopClock = onEvery(MINUTE, renew);
    const stopWatching = appState.onChange(renew);
    return () => {
      stopClock();
      stopWatching();
    };
  }, []);
  return moment;
}
