import type { StoreApi } from 'zustand';

import type { WorkoutStore } from './workoutStore';

export type SetState = StoreApi<WorkoutStore>['setState'];
export type GetState = StoreApi<WorkoutStore>['getState'];
