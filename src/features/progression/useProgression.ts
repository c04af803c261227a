import type { UseQueryResult } from '@tanstack/react-query';
import { createContext, use } from 'react';

import type { GetCurrentProgramProgressionSummaryQuery } from '@/definitions/graphql/generated';
import type { Program, ProgramWeek, WeekHistory } from './program/activeProgression';
import type { CustomWeek } from './useCustomWeek';

/** The member's way through her programme. The changes pass on the failure of their request. */
export interface ProgressionContextValue {
  /** Its weeks in their order. */
  currentProgram: Program | null;
  currentWeek: ProgramWeek | null;
  currentProgramProgressionSummary: UseQueryResult<GetCurrentProgramProgressionSummaryQuery>;
  /** The latest history of each item done; unknown until fetched. */
  workoutsDoneThisWeek?: WeekHistory;
  customWeek: CustomWeek;

  isFailure: boolean;
  isMutationLoading: boolean;
  isProgramLoading: boolean;
  isProgramProgressionSummaryLoading: boolean;
  isWorkoutHistoryLoading: boolean;
  isProgramCompleted: boolean;
  isWeekCompleted: boolean;

  changeProgram: (programId: string) => Promise<void>;
  changeWeek: (programWeekId: string) => Promise<void>;
  /** On the last week nothing happens. */
  jumpToNextWeek: () => Promise<void>;
  resetWeekProgression: (programWeekId: string) => Promise<void>;
  resetProgramProgression: () => Promise<void>;
  checkCompletion: () => Promise<void>;
  /** Fetches anew what a finished workout changes. */
  refreshWeekProgression: () => void;
  retryFailedQueries: () => void;

  /** A workout can stand twice in a week: each place is done on its own. */
  isWeekItemCompleted: (item: { workoutId: string; itemPositionInWeek: number }) => boolean;
  getCurrentWeekPosition: () => number | undefined;
}

export const ProgressionContext = createContext<ProgressionContextValue | null>(null);

export function useProgression(): ProgressionContextValue {
  const progression = use(ProgressionContext);
  if (!progression) throw new Error('useProgression needs a ProgressionProvider above it.');
  return progression;
}
