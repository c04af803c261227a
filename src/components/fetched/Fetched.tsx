import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Loader } from '../loaders/Loader';
import colors from '../theme/colors';
import { FetchError } from './FetchError';

interface Props<Data> {
  /** What a generated hook returns. */
  query: { data: Data | undefined; isError: boolean; isFetching: boolean; refetch: () => unknown };
  children: (data: Data) => ReactNode;
  /** In place of the content when `isEmpty` says that there is none. */
  empty?: ReactNode;
  isEmpty?: (data: Data) => boolean;
  /** In place of the spinner. */
  loader?: ReactNode;
}

/** Waits for what a screen or a part of it shows: spinner, failure with retry, empty state, content. */
export function Fetched<Data>({ query, children, empty, isEmpty, loader }: Props<Data>) {
  const { data } = query;
  // What she has seen stays, also when fetching it again fails.
  if (data !== undefined) return isEmpty?.(data) ? empty : children(data);
  return (
    <View style={styles.waiting}>
      {query.isError ? <FetchError query={query} /> : (loader ?? <Loader color={colors.v2.purple} />)}
    </View>
  );
}

const styles = StyleSheet.create({
  waiting: { flexGrow: 1, minHeight: 120, alignItems: 'center', justifyContent: 'center' },
});
