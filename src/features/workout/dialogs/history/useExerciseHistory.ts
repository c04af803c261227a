import { useEffect, useEffectEvent, useRef, useState } from 'react';

import type { GetExerciseHistoriesSummaryQuery } from '../../../../definitions/graphql/generated';

export type ExerciseHistorySummary = GetExerciseHistoriesSummaryQuery['exerciseHistoriesSummary'];

/** The dialog has grown into place before its content comes. */
const OPENING_MS = 500;

export function useExerciseHistory(fetchHistory: () => Promise<ExerciseHistorySummary>) {
  const [summary, setSummary] = useState<ExerciseHistorySummary>();
  const [status, setStatus] = useState<'loading' | 'failed' | 'loaded'>('loading');
  const isOpen = useRef(true);

  const load = async () => {
    setStatus('loading');
    try {
      const loaded = await fetchHistory();
      if (!isOpen.current) return;
      setSummary(loaded);
      setStatus('loaded');
    } catch {
      if (isOpen.current) setStatus('failed');
    }
  };

  const begin = useEffectEvent(load);
  useEffect(() => {
    isOpen.current = true;
    const timer = setTimeout(() => void begin(), OPENING_MS);
    return () => {
      isOpen.current = false;
      clearTimeout(timer);
    };
  }, []);

  return { summary, status, retryAction: () => void load() };
}
