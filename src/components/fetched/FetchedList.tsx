import type { ReactElement } from 'react';

import { InfiniteScrollLoader } from '../loaders/InfiniteScrollLoader';
import { ScreenList, type ScreenListProps } from '../screen/ScreenList';
import { FetchError } from './FetchError';
import { useNextPage } from './useNextPage';

interface FetchedPages {
  isLoading: boolean;
  isSuccess: boolean;
  isError: boolean;
  isFetching: boolean;
  refetch: () => unknown;
  /** Of a paged query. */
  hasNextPage?: boolean;
  isFetchingNextPage?: boolean;
  fetchNextPage?: () => unknown;
}

interface Props<Item> extends Omit<ScreenListProps<Item>, 'data' | 'ListFooterComponent' | 'ListEmptyComponent'> {
  /** What a generated hook returns, paged or not. */
  query: FetchedPages;
  /** Taken from the query's data; nothing before it arrives. */
  items: Item[] | undefined;
  /** Shown when everything has arrived and there is nothing. */
  empty?: ReactElement;
  /** Of the spinner at the end. */
  loaderColor?: string;
}

/** A list that fetches its next page as she nears its end, and tells at its end that it loads or failed. */
export function FetchedList<Item>({ query, items, empty, loaderColor, ...props }: Props<Item>) {
  const loadMore = useNextPage(query, items?.length ?? 0);
  return (
    <ScreenList
      onEndReached={loadMore}
      {...props}
      data={items}
      ListEmptyComponent={query.isSuccess ? empty : undefined}
      ListFooterComponent={
        query.isError ? (
          <FetchError query={query} />
        ) : (
          <InfiniteScrollLoader display={query.isLoading || Boolean(query.hasNextPage && query.isFetching)} color={loaderColor} />
        )
      }
    />
  );
}
