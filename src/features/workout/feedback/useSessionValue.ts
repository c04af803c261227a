import { useEffect, useEffectEvent } from 'react';

import { useWorkoutStore, type WorkoutStore } from '../workoutStore';

/** Runs once shown and whenever the value changes, at once and without a redraw: for what only listens to the session. */
export function useSessionValue<T>(select: (state: WorkoutStore) => T, onChange: (state: WorkoutStore) => void): void {
  const run = useEffectEvent(() => onChange(useWorkoutStore.getState()));
  const hasChanged = useEffectEvent((state: WorkoutStore, previous: WorkoutStore) => select(state) !== select(previous));
  useEffect(() => {
    run();
    return useWorkoutStore.subscribe((state, previous) => {
      if (hasChanged(state, previous)) run();
    });
  }, []);
}
