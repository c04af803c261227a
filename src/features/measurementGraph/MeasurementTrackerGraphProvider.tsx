import { useFocusEffect } from '@react-navigation/native';
import { createContext, useCallback, useContext, useRef, useState, type ReactNode } from 'react';

import type { SortMenuItem } from '@/components/menus/SortMenu';
import {
  type MeasurementHistoriesGraphDataQuery,
  type MeasurementHistoryFiltersType,
  useGetMeasurementHistoriesCountQuery,
  useMeasurementHistoriesGraphDataQuery,
} from '@/definitions/graphql/generated';
import { convertArrayDatesFromUTCToLocal } from '@/features/measurementTracker/measurementEntries';
import { useToday } from '@/utils/useToday';
import { BodyMeasurementSortMenuKeys, getTimeFrameItems, type TimeFrame, type TimeFrameItem } from './periods';

export interface MeasurementTrackerGraphValue {
  /** The entries of the time frame, each `date` the real moment. */
  graphData: { measurementHistories: Pick<MeasurementHistoriesGraphDataQuery['measurementHistories'], 'data'> };
  /** In any time frame. Undefined until it is known: what lies behind the PIN stays there meanwhile. */
  hasAnyEntry: boolean | undefined;
  isGraphDataEmpty: boolean;
  isGraphDataError: boolean;
  isGraphDataLoading: boolean;
  refetchGraphData: () => void;
  menuItems: TimeFrameItem[];
  activeMenuItem: TimeFrameItem;
  onChange: (item: Pick<SortMenuItem, 'actionKey'>) => void;
  /** The time frame as the backend is asked for it. */
  filters: MeasurementHistoryFiltersType;
}

const MeasurementTrackerGraphContext = createContext({} as MeasurementTrackerGraphValue);

/** The value of the nearest provider. */
export const useMeasurementTrackerGraph = () => useContext(MeasurementTrackerGraphContext);

/** A day may hold one entry: the longest time frame fits into one answer. */
const LIMIT = 1000;

/** The graphs within share one time frame and its entries. */
export function MeasurementTrackerGraphProvider({ children }: { children: ReactNode }) {
  const { menuItems, activeMenuItem, onChange } = useFilterMenu();
  const { filters } = activeMenuItem.menuAttributes!;
  const count = useGetMeasurementHistoriesCountQuery({ filters: {} });
  const graph = useMeasurementHistoriesGraphDataQuery({ findMeasurementHistoryType: { limit: LIMIT, filters } });
  useRefetchOnReturn(count.refetch, graph.refetch);

  const entries = graph.data?.measurementHistories.data ?? [];
  const total = count.data?.measurementHistories.total;
  const hasAnyEntry = entries.length > 0 || (total === undefined ? undefined : Number(total) > 0);
  const value: MeasurementTrackerGraphValue = {
    graphData: { measurementHistories: { data: convertArrayDatesFromUTCToLocal(entries) } },
    hasAnyEntry,
    isGraphDataEmpty: entries.length === 0,
    // An empty time frame says nothing while the count of all entries is missing.
    isGraphDataError: graph.isError || (hasAnyEntry === undefined && count.isError),
    isGraphDataLoading: graph.isLoading || (hasAnyEntry === undefined && count.isLoading),
    refetchGraphData: () => {
      void graph.refetch();
      if (total === undefined) void count.refetch();
    },
    menuItems,
    activeMenuItem,
    onChange,
    filters,
  };
  return <MeasurementTrackerGraphContext value={value}>{children}</MeasurementTrackerGraphContext>;
}

/** The choice of the time frame; its range follows the day. */
function useFilterMenu() {
  const [timeFrame, setTimeFrame] = useState<TimeFrame>(BodyMeasurementSortMenuKeys.ONE_MONTH);
  const menuItems = getTimeFrameItems(new Date(useToday()));
  return {
    menuItems,
    activeMenuItem: menuItems.find(({ actionKey }) => actionKey === timeFrame)!,
    onChange: ({ actionKey }: Pick<SortMenuItem, 'actionKey'>) => setTimeFrame(actionKey as TimeFrame),
  };
}

/** What was entered on another screen shows when she comes back. */
function useRefetchOnReturn(refetchCount: () => unknown, refetchGraph: () => unknown) {
  const hasBeenSeen = useRef(false);
  useFocusEffect(
    useCallback(() => {
      if (hasBeenSeen.current) {
        refetchCount();
        refetchGraph();
      }
      hasBeenSeen.current = true;
    }, [refetchCount, refetchGraph]),
  );
}
