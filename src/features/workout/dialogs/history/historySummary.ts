import type { GetExerciseHistoriesSummaryQuery } from '@/definitions/graphql/generated';

export type ExerciseHistorySummary = GetExerciseHistoriesSummaryQuery['exerciseHistoriesSummary'];
