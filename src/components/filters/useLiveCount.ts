import { useEffect, useEffectEvent, useState } from 'react';

interface LiveCount<Filters> {
  filters: Filters;
  /** Null where nothing is filtered: the line stays away. */
  resultsCount: number | null;
  isResultsCountLoading: boolean;
}

/**
 * How much the filters of an open sheet would leave. The latest selection wins: what was asked for an earlier one is dropped.
 * `filters` is compared by identity, so a reset that changes nothing asks for nothing.
 */
export function useLiveCount<Filters>(filters: Filters, count: (filters: Filters) => Promise<number | null>) {
  const [shown, setShown] = useState<LiveCount<Filters>>({ filters, resultsCount: null, isResultsCountLoading: true });
  if (shown.filters !== filters) setShown({ ...shown, filters, isResultsCountLoading: true });

  const ask = useEffectEvent(count);
  useEffect(() => {
    let isLatest = true;
    const finish = (answer?: number | null) => {
      if (!isLatest) return;
      setShown((current) => ({
        ...current,
        resultsCount: answer === undefined ? current.resultsCount : answer,
        isResultsCountLoading: false,
      }));
    };
    // After a failure the number before it returns.
    ask(filters).then(finish, () => finish());
    return () => {
      isLatest = false;
    };
  }, [filters]);

  return {
    resultsCount: shown.resultsCount,
    isResultsCountLoading: shown.isResultsCountLoading,
    /** Takes the number away at once, for a reset. */
    hideCount: () => setShown((current) => ({ ...current, resultsCount: null })),
  };
}
