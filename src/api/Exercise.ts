import {
  GetExerciseHistoriesIdsDocument,
  GetExerciseHistoriesRecordsDocument,
  GetExerciseHistoriesSummaryDocument,
  UpdateSetHistoriesDocument,
  type ExerciseHistoriesRecordsType,
  type ExerciseHistoriesSummaryType,
  type FindExerciseHistory,
  type UpdateSetHistoriesInput,
} from '@/definitions/graphql/generated';
import { requestGraphQL, type RequestOptions } from './graphql';

/** Which exercise histories a workout history holds. */
export const getExerciseHistoryIds = (findExerciseHistoryType: FindExerciseHistory) =>
  requestGraphQL(GetExerciseHistoriesIdsDocument, { findExerciseHistoryType });

/** The member's best sets of these exercises. */
export const getHistoryExercisesRecords = (
  findExerciseHistoriesRecordsType: ExerciseHistoriesRecordsType,
  options?: RequestOptions,
) => requestGraphQL(GetExerciseHistoriesRecordsDocument, { findExerciseHistoriesRecordsType }, options);

/** Every time the member did one exercise. */
export const getHistoryExercisesSummary = (findExerciseHistoriesSummaryType: ExerciseHistoriesSummaryType) =>
  requestGraphQL(GetExerciseHistoriesSummaryDocument, { findExerciseHistoriesSummaryType });

/** Replaces what was logged of one exercise. */
export const updateSetHistories = async (input: UpdateSetHistoriesInput) =>
  (await requestGraphQL(UpdateSetHistoriesDocument, { input })).updateSetHistories;
