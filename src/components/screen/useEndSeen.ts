import { useEffect, useRef, useState } from 'react';
import type { FlatListProps } from 'react-native';

type Seen = Parameters<NonNullable<FlatListProps<unknown>['onViewableItemsChanged']>>[0];

/**
 * A quick scroll can land at a list's end before the last rows are drawn, and the list never tells `onEndReached`.
 * Given as `onViewableItemsChanged`, this tells it once the last of the `count` rows is seen.
 */
export function useEndSeen(count: number, onEndReached: FlatListProps<unknown>['onEndReached']) {
  const latest = useRef({ count, onEndReached });
  useEffect(() => {
    latest.current = { count, onEndReached };
  });
  // A list holds on to the function that it began with.
  const [tell] = useState(() => ({ viewableItems }: Pick<Seen, 'viewableItems'>) => {
    if (viewableItems.at(-1)?.index === latest.current.count - 1) latest.current.onEndReached?.({ distanceFromEnd: 0 });
  });
  return tell;
}
