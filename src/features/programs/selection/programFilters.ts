import {
  ProgramType,
  type GetProgramsQueryVariables,
  type ProgramLevel,
  type ProgramOrderByType,
} from '@/definitions/graphql/generated';

/** How long a workout takes, in minutes: up to 20, 20 to 40, from 40. */
export enum DurationOptions {
  Short = 'short',
  Medium = 'medium',
  Long = 'long',
}

/** What is absent or empty restricts nothing. */
export interface ProgramFilters {
  levels?: ProgramLevel[];
  durations?: DurationOptions[];
  equipmentIds?: string[];
  withoutEquipments?: boolean;
  objectiveIds?: string[];
  authorIds?: string[];
}

export const DEFAULT_FILTERS: ProgramFilters = {};

/** "all", "completed", "special" (her coach's programmes) or the id of a tag. */
export type ProgramSelectionTagId = string;

export type SortMethod = ProgramOrderByType | null;

/** The range that covers all the chosen bands. */
export function getDurations(durations: DurationOptions[] = []) {
  const { Short, Medium, Long } = DurationOptions;
  const pick = (open: DurationOptions, far: DurationOptions, farBound: number, nearBound: number) => {
    if (durations.includes(open) || durations.length === 0) return undefined;
    return durations.includes(Medium) ? farBound : durations.includes(far) ? nearBound : undefined;
  };
  return { minWorkoutDuration: pick(Short, Long, 20, 40), maxWorkoutDuration: pick(Long, Short, 40, 20) };
}

/** Equipment and "none" are one choice. */
export function countActiveFilters(filters: ProgramFilters): number {
  const { levels, durations, equipmentIds, withoutEquipments, objectiveIds, authorIds } = filters;
  const hasEquipmentChoice = Boolean(equipmentIds?.length) || withoutEquipments === true;
  return [levels?.length, durations?.length, hasEquipmentChoice, objectiveIds?.length, authorIds?.length].filter(Boolean).length;
}

interface Selection {
  selectedTagId: ProgramSelectionTagId;
  filters: ProgramFilters;
}

/** What the chosen tag and filters ask of the backend. */
export function getProgramFilters({ selectedTagId, filters }: Selection) {
  const { durations, ...chosen } = filters;
  const isTag = !['all', 'completed', 'special'].includes(selectedTagId);
  return {
    ...chosen,
    ...getDurations(durations),
    type: ProgramType.Regular,
    tagsIds: isTag ? [selectedTagId] : undefined,
    completed: selectedTagId === 'completed',
  };
}

/** Versions that differ only in days a week share one card. */
export const ONE_OF_EACH_GROUP = { programVariationGroupId: true };

export const getQueryVariables = (
  filters: NonNullable<GetProgramsQueryVariables['filters']>,
  sortMethod: SortMethod,
  limit: number,
): GetProgramsQueryVariables => ({
  filters,
  distinct: ONE_OF_EACH_GROUP,
  order: sortMethod ? [sortMethod] : undefined,
  limit,
});
