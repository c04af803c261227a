import { useEffect, useRef, useState } from 'react';

import { OngoingWorkoutManager } from '../../workoutSession';

/** How long the workout took, in milliseconds; undefined until it is known. A finished session leaves it in its record. */
export function useCompletedDuration(from: 'workout' | 'history', seconds?: number): number | undefined {
  const [duration, setDuration] = useState(seconds ? seconds * 1000 : undefined);
  /** Read once, or a second effect would find nothing. */
  const record = useRef<ReturnType<OngoingWorkoutManager['get']>>(undefined);

  useEffect(() => {
    // From the history the record is of a workout that can still be resumed.
    if (from !== 'workout') return undefined;
    record.current ??= new OngoingWorkoutManager().get().catch(() => null);
    const reading = record.current;
    const forget = () => void reading.then((read) => read && OngoingWorkoutManager.forget(read.startDate)).catch(() => undefined);
    void reading.then((read) => {
      if (read?.lastTimerState) setDuration(read.lastTimerState);
      forget();
    });
    return forget;
  }, [from]);
  return duration;
}
