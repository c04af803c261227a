import { useEffect, useEffectEvent, useState } from 'react';

import type { SessionRequest } from './setUp';
import { useWorkoutStore } from './workoutStore';

/**
 * Clears the session when the screen opens, and sets it up when the workout has been fetched. Once an opening:
 * a refetch in the middle of a workout must not begin it anew, but a link can open the workout again whose overview
 * shows. Answers whether the session is ready.
 */
export function useSessionSetUp(request: SessionRequest | undefined, opening?: object): boolean {
  const [ready, setReady] = useState<{ workoutId: string; opening?: object }>();
  const workoutId = request?.fullWorkout.id;

  useEffect(() => {
    useWorkoutStore.getState().reset();
    return () => {
      const { isStarted, isCompleted, putAside } = useWorkoutStore.getState();
      // A link has led her elsewhere: nothing may go on unseen.
      if (isStarted && !isCompleted) void putAside();
    };
  }, []);

  const setUp = useEffectEvent(async () => {
    if (request) await useWorkoutStore.getState().init(request);
  });
  useEffect(() => {
    if (workoutId === undefined) return undefined;
    let isLatest = true;
    void setUp().then(() => isLatest && setReady({ workoutId, opening }));
    return () => {
      isLatest = false;
    };
  }, [workoutId, opening]);

  return ready !== undefined && ready.workoutId === workoutId && ready.opening === opening;
}
