import { useEffect, useEffectEvent, useState } from 'react';

import type { SessionRequest } from './setUp';
import { useWorkoutStore } from './workoutStore';

/**
 * Clears the session when the screen opens, and sets it up when the workout has been fetched. Once an opening:
 * a refetch in the middle of a workout must not begin it anew. Answers whether the session is ready.
 */
export function useSessionSetUp(request: SessionRequest | undefined): boolean {
  const [readyId, setReadyId] = useState<string>();
  const workoutId = request?.fullWorkout.id;

  useEffect(() => {
    useWorkoutStore.getState().reset();
    return () => {
      const { isStarted, isCompleted, putAside } = useWorkoutStore.getState();
      // A link has led her elsewhere: nothing may go on unseen.
      if (isStarted && !isCompleted) putAside();
    };
  }, []);

  const setUp = useEffectEvent(async () => {
    if (request) await useWorkoutStore.getState().init(request);
  });
  useEffect(() => {
    void setUp().then(() => setReadyId(workoutId));
  }, [workoutId]);

  return workoutId !== undefined && readyId === workoutId;
}
