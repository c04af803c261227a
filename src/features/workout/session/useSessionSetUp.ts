import { useEffect, useEffectEvent, useState } from 'react';

import type { SessionRequest } from './setUp';
import { useWorkoutStore } from './workoutStore';

/**
 * Sets the session up when the workout has been fetched. Once an opening: a refetch in the middle of a workout
 * must not begin it anew. Answers whether the session is ready.
 */
export function useSessionSetUp(request: SessionRequest | undefined): boolean {
  const [readyId, setReadyId] = useState<string>();
  const workoutId = request?.fullWorkout.id;

  const setUp = useEffectEvent(() => {
    if (!request) return Promise.resolve();
    const { reset, init } = useWorkoutStore.getState();
    reset();
    return init(request);
  });
  useEffect(() => {
    void setUp().then(() => setReadyId(workoutId));
  }, [workoutId]);

  return workoutId !== undefined && readyId === workoutId;
}
