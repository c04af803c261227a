import { create } from 'zustand';

import { createClocks, type ClockActions } from './clocks';
import { createCompletion, type CompletionActions } from './completion';
import { initialSession } from './initialSession';
import { createQueries, type SessionQueries } from './queries';
import { createSets, type SetActions } from './sets';
import { createSetUp, type SetUpActions } from './setUp';
import type { SetState } from './storeAccess';
import { createSwaps, type SwapActions } from './swaps';
import { createWarmup, type WarmupActions } from './warmup';
import type { WorkoutSessionState } from './sessionState';

export interface WorkoutStore
  extends WorkoutSessionState,
    SetUpActions,
    ClockActions,
    SetActions,
    WarmupActions,
    SwapActions,
    CompletionActions,
    SessionQueries {}

/** The one workout session of the app, in memory. Select single fields: it changes every second. */
export const useWorkoutStore = create<WorkoutStore>()((replace, get) => {
  // A spread copies this many fields several times faster than the store's own merge.
  const set: SetState = (change) =>
    replace((state) => ({ ...state, ...(typeof change === 'function' ? change(state) : change) }), true);
  return {
    ...initialSession,
    ...createSetUp(set, get),
    ...createClocks(set, get),
    ...createSets(set, get),
    ...createWarmup(set, get),
    ...createSwaps(set, get),
    ...createCompletion(set, get),
    ...createQueries(get),
  };
});
