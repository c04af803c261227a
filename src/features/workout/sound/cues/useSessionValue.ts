import { useEffect, useEffectEvent } from 'react';

import { useWorkoutStore, type WorkoutSessionState, type WorkoutStore } from '../../workoutSession';

/** Runs once shown and whenever the field changes, at once and without a redraw: for what only listens to the session. */
export function useSessionValue(field: keyof WorkoutSessionState, onChange: (session: WorkoutStore) => void): void {
  const run = useEffectEvent(() => onChange(useWorkoutStore.getState()));
  useEffect(() => {
    run();
    return useWorkoutStore.subscribe((session, previous) => {
      if (session[field] !== previous[field]) run();
    });
  }, [field]);
}
