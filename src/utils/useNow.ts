import { useEffect, useState } from 'react';

import { now } from './clock';

/**
 * The time, in milliseconds, that goes on by `step`: the component draws anew with each. Hand it to the helpers that
 * need the time: what they read from the clock themselves while drawing stands still.
 */
export function useNow(step: number): number {
  const [time, setTime] = useState(now);
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const wait = () => {
      // On the clock's own marks, so that two counters change together.
      timer = setTimeout(() => {
        setTime(now());
        wait();
      }, step - (now() % step));
    };
    wait();
    return () => clearTimeout(timer);
  }, [step]);
  return time;
}
