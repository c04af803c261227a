import type { InfiniteData, UseInfiniteQueryResult, UseQueryResult } from '@tanstack/react-query';
import { createContext, use } from 'react';

import type { GetProgramsQuery, GetProgramTagsQuery } from '@/definitions/graphql/generated';
import type { ListedProgram } from '../programRecords';
import type { ProgramFilters, ProgramSelectionTagId, SortMethod } from './programFilters';

interface ProgramSelectionContextValue {
  activeProgramQuery: UseQueryResult<GetProgramsQuery>;
  /** The list on show: her coach's programmes, or everybody's. */
  currentQuery: UseInfiniteQueryResult<InfiniteData<GetProgramsQuery>>;
  /** Her own programme first. */
  items: ListedProgram[];
  filters: ProgramFilters;
  setFilters: (filters: ProgramFilters) => void;
  /** Of the current ones when none are given. */
  countActiveFilters: (filters?: ProgramFilters) => number;
  /** How many programmes these filters would leave; null when nothing is filtered. */
  countResultsFromChangedFilters: (filters: ProgramFilters) => Promise<number | null>;
  programTagsQuery: UseQueryResult<GetProgramTagsQuery>;
  selectedTagId: ProgramSelectionTagId;
  setSelectedTagId: (tagId: ProgramSelectionTagId) => void;
  sortMethod: SortMethod;
  setSortMethod: (sortMethod: SortMethod) => void;
  defaultTagId: ProgramSelectionTagId;
  withTutorial: boolean;
  startTutorial: () => void;
  endTutorial: () => Promise<void>;
}

export const ProgramSelectionContext = createContext({} as ProgramSelectionContextValue);

export const useProgramSelection = () => use(ProgramSelectionContext);
