import { type Query, QueryClient } from '@tanstack/react-query';

import type { CachedQuery } from '@/definitions/graphql/operationHooks';
import { wasSilence } from './describeRequest';
import { GraphQLErrorResponse } from './GraphQLErrorResponse';

/** What is missing is missing; everything else may go well the next time. */
const isFinal = (error: unknown) => error instanceof GraphQLErrorResponse && error.matchesHTTPStatus(404);

/** The app's one cache of the backend's answers. */
export const queryClient = new QueryClient({
  defaultOptions: {
    // As on a phone, where neither the window's focus nor the browser's idea of a connection exists.
    queries: {
      refetchOnWindowFocus: false,
      networkMode: 'always',
      // After a silence she hears of it, and tries again herself: four would keep her at the loader for minutes.
      retry: (failures, error) => failures < 3 && !wasSilence(error) && !isFinal(error),
    },
    mutations: { networkMode: 'always' },
  },
});

/**
 * What these hooks have fetched is fetched again, where it shows at once: `refresh(useUserStatsQuery)`. A hook and its
 * paged twin, `useInfinite…`, have an answer each.
 */
export async function refresh(...hooks: CachedQuery[]): Promise<void> {
  await Promise.all(hooks.map(({ rootKey }) => queryClient.invalidateQueries({ queryKey: rootKey })));
}

const hasFailed = ({ state }: Query) => state.status === 'error' && state.fetchStatus === 'idle' && !isFinal(state.error);

const isInFront = ({ observers }: Query) =>
  observers.some(({ options }) => (options.meta?.isInFront as (() => boolean) | undefined)?.() ?? true);

/** Tabs stay mounted, so nothing else would ask again for what they lack. */
export const refetchFailedQueries = () => queryClient.refetchQueries({ type: 'active', predicate: hasFailed });

/** Each screen when she comes to it: all of them at each step would be a storm for a backend in trouble. */
export const refetchFailedQueriesInFront = () =>
  queryClient.refetchQueries({ type: 'active', predicate: (query) => hasFailed(query) && isInFront(query) });

/** Empties the cache without fetching anew what is on screen: after a sign-out that would go without a token. */
export async function forgetQueries(): Promise<void> {
  await queryClient.cancelQueries();
  for (const query of queryClient.getQueryCache().getAll()) query.reset();
}
