import { useEffect, useRef, useState } from 'react';
import type { FlatList } from 'react-native';

/** The navigator takes a closed sheet away after 250 ms: the list begins anew when it can be seen. */
const SHEET_CLOSING_MS = 260;
const RESET_MS = 500;

interface Options<Selection> {
  /** What a reset leaves, such as the order. The start when absent. */
  withoutFilters?: (selection: Selection) => Selection;
  /** The list stands empty this long; 0 goes on at once. */
  resetDelay?: number;
}

/** What a list shows after her filters. Put `listRef` on the list: it begins at its top after each choice. */
export function useFilterSelection<Selection, Item = unknown>(
  start: Selection,
  { withoutFilters = () => start, resetDelay = RESET_MS }: Options<Selection> = {},
) {
  const [selection, setSelection] = useState(start);
  const [isResetting, setIsResetting] = useState(false);
  const pending = useRef<ReturnType<typeof setTimeout>>(undefined);
  const listRef = useRef<FlatList<Item>>(null);
  useEffect(() => () => clearTimeout(pending.current), []);

  /** For the sheet's "Confirm". */
  const confirm = (confirmed: Selection) => {
    clearTimeout(pending.current);
    pending.current = setTimeout(() => {
      setIsResetting(false);
      setSelection(confirmed);
      listRef.current?.scrollToOffset({ offset: 0, animated: true });
    }, SHEET_CLOSING_MS);
  };

  /** For the chip that counts the active filters. */
  const reset = () => {
    clearTimeout(pending.current);
    if (resetDelay === 0) {
      setSelection(withoutFilters);
      return;
    }
    setIsResetting(true);
    pending.current = setTimeout(() => {
      setIsResetting(false);
      setSelection(withoutFilters);
    }, resetDelay);
  };

  return { selection, confirm, reset, isResetting, listRef };
}
