import { useEffect, useEffectEvent, useState } from 'react';

const RESET_MS = 500;
/** A filter sheet has left by then: the list loads again without disturbing it. */
const SHEET_CLOSING_MS = 300;

/** The filters that hold for a list, from the last sheet she confirmed until she resets them. */
export function useListFilters<Filters extends object>(initialFilters: Filters) {
  const [filters, setFilters] = useState(initialFilters);
  const [isResetting, setIsResetting] = useState(false);

  const finishReset = useEffectEvent(() => {
    setFilters(initialFilters);
    setIsResetting(false);
  });
  useEffect(() => {
    if (!isResetting) return undefined;
    const reset = setTimeout(() => finishReset(), RESET_MS);
    return () => clearTimeout(reset);
  }, [isResetting]);

  return {
    filters,
    /** For the sheet's confirmation; `andThen` runs with the change. */
    applyFilters: (chosen: Filters, andThen?: () => void) => {
      setTimeout(() => {
        setIsResetting(false);
        setFilters(chosen);
        andThen?.();
      }, SHEET_CLOSING_MS);
    },
    /** The list is emptied at once and comes back unfiltered after a moment. */
    resetFilters: () => setIsResetting(true),
    /** Meanwhile its items are absent, which is more than none. */
    isResetting,
    /** Without that moment. */
    resetAtOnce: () => setFilters(initialFilters),
  };
}
