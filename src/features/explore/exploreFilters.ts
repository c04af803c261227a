import { isXLWidth } from '@/components/theme/metrics';

/** Where a workout of her history came from. */
export enum WorkoutTypeFilters {
  ALL = 'all',
  PROGRAM = 'program',
  CHALLENGE = 'challenge',
  MISCELLANEOUS = 'miscellaneous',
}

export enum TypeOptions {
  FollowAlong = 'follow-along',
  Workout = 'workout',
  Recovery = 'recovery',
  Stretching = 'stretching',
  Cardio = 'cardio',
}

export enum DurationOptions {
  /** 15 minutes at most. */
  Short = 'short',
  /** 15 minutes at least. */
  Long = 'long',
}

export type LocationOption = 'none' | 'home' | 'gym';

export enum ExploreCategoryAvailableSort {
  MostPopular = 'mostPopular',
  ShortestFirst = 'shortestFirst',
  MostRecent = 'mostRecent',
}

/** What she has chosen. An empty list is left out. */
export interface SelectedExploreFilters {
  workoutType?: WorkoutTypeFilters;
  types?: TypeOptions[];
  durations?: DurationOptions[];
  targetedTrainingSlugs?: string[];
  /** 1 to 3. */
  level?: number[];
  equipmentIds?: string[];
  withoutEquipments?: boolean;
  /** What she has at hand. */
  location?: LocationOption;
  trainerIds?: string[];
}

export const DEFAULT_FILTERS: SelectedExploreFilters = { workoutType: WorkoutTypeFilters.ALL };
export const DEFAULT_SORT = ExploreCategoryAvailableSort.MostRecent;

export const EXPLORE_PAGE_LIST_LIMIT = isXLWidth ? 20 : 10;

/** How many kinds of filters she uses. */
export function countActiveFilters(filters: SelectedExploreFilters): number {
  const { durations, targetedTrainingSlugs, level, equipmentIds, withoutEquipments, location, trainerIds, types } = filters;
  return [
    durations?.length,
    targetedTrainingSlugs?.length,
    level,
    equipmentIds?.length || withoutEquipments,
    location,
    trainerIds?.length,
    types?.length,
  ].filter(Boolean).length;
}
