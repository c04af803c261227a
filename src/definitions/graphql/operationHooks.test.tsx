import { notifyManager, QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import {
  infiniteQueryHook,
  infiniteQueryHookWithVariables,
  mutationHook,
  queryHook,
  queryHookWithVariables,
  registerFetcher,
  type Fetcher,
  type GraphQLDocument,
} from './operationHooks';

type Page = { total: number; offset: number };
type ListVariables = { limit?: number; offset?: number };
type NestedVariables = { params: { limit: number; offset?: number; order?: string } };

const useList = queryHook('List', 'list' as GraphQLDocument<Page, ListVariables>);
const useRecord = queryHookWithVariables('Record', 'record' as GraphQLDocument<{ name: string }, { id: string }>);
const usePages = infiniteQueryHook('List', 'list' as GraphQLDocument<Page, ListVariables>);
const useNestedPages = infiniteQueryHookWithVariables('Nested', 'nested' as GraphQLDocument<Page, NestedVariables>);
const useRename = mutationHook('Rename', 'rename' as GraphQLDocument<{ name: string }, { name: string }>);

const answer = jest.fn<Promise<unknown>, [document: string, variables: unknown]>();
registerFetcher(((document: string, variables: unknown) => () => answer(document, variables)) as Fetcher);

notifyManager.setBatchNotifyFunction((notify) => act(notify));

let client: QueryClient;

function wrapper({ children }: PropsWithChildren) {
  return <QueryClientProvider client={client}>{children}</QueryClientProvider>;
}

function cachedKeys() {
  return client
    .getQueryCache()
    .getAll()
    .map(({ queryKey }) => queryKey);
}

beforeEach(() => {
  client = new QueryClient({ defaultOptions: { queries: { retry: false, gcTime: Infinity } } });
  answer.mockReset().mockResolvedValue({ total: 25, offset: 0 });
});

afterEach(() => client.clear());

describe('the key of a cached result', () => {
  test.each([
    ['no variables', useList.getKey(), ['List']],
    ['an empty record', useList.getKey({}), ['List', {}]],
    ['null', useList.getKey(null), ['List', null]],
    ['a required variable', useRecord.getKey({ id: '7' }), ['Record', { id: '7' }]],
    ['a required variable left out', useRecord.getKey(), ['Record', undefined]],
  ])('with %s', (_, key, expected) => {
    expect(key).toStrictEqual(expected);
  });

  it('is the one that the accessor uses, whatever key and fetch function the options hold', async () => {
    const options: object = { queryKey: ['Other'], queryFn: () => ({ total: 0, offset: 0 }) };
    const { result } = renderHook(() => useList({ limit: 2 }, options), { wrapper });
    await waitFor(() => expect(result.current.data).toEqual({ total: 25, offset: 0 }));
    expect(cachedKeys()).toEqual([useList.getKey({ limit: 2 })]);
  });

  it('is the bare name for a mutation', async () => {
    const { result } = renderHook(() => useRename(), { wrapper });
    await act(() => result.current.mutateAsync({ name: 'Mei' }));
    expect(client.getMutationCache().getAll()[0].options.mutationKey).toBe('Rename');
    expect(answer).toHaveBeenCalledWith('rename', { name: 'Mei' });
  });
});

describe('pages', () => {
  it('share one key and replace the members that the next page names, nested records whole', async () => {
    const first = { params: { limit: 10, offset: 0, order: 'date' } };
    const { result } = renderHook(
      () => useNestedPages(first, { getNextPageParam: () => ({ params: { limit: 10, offset: 10 } }) }),
      { wrapper },
    );
    await waitFor(() => expect(result.current.hasNextPage).toBe(true));
    await act(() => result.current.fetchNextPage());

    expect(answer.mock.calls).toEqual([
      ['nested', first],
      ['nested', { params: { limit: 10, offset: 10 } }],
    ]);
    expect(cachedKeys()).toEqual([['Nested.infinite', first]]);
  });

  it('keep the other variables', async () => {
    const { result } = renderHook(() => usePages({ limit: 10 }, { getNextPageParam: () => ({ offset: 10 }) }), {
      wrapper,
    });
    await waitFor(() => expect(result.current.hasNextPage).toBe(true));
    await act(() => result.current.fetchNextPage());
    expect(answer).toHaveBeenLastCalledWith('list', { limit: 10, offset: 10 });
  });

  it('end after the first one when the caller names no next page', async () => {
    const { result } = renderHook(() => usePages(), { wrapper });
    await waitFor(() => expect(result.current.isSuccess).toBe(true));
    expect(result.current.hasNextPage).toBe(false);
    expect(answer).toHaveBeenCalledWith('list', {});
    expect(cachedKeys()).toEqual([['List.infinite']]);
  });
});

describe('the callbacks of a query', () => {
  it('report each fetch that ends, with the selected data, but not what was written into the cache', async () => {
    const onSuccess = jest.fn();
    const onError = jest.fn();
    const onSettled = jest.fn();
    const options = { select: (page: Page) => page.total, onSuccess, onError, onSettled };
    const { result } = renderHook(() => useList(undefined, options), { wrapper });
    await waitFor(() => expect(onSuccess.mock.calls).toEqual([[25]]));

    await act(() => result.current.refetch());
    await waitFor(() => expect(onSuccess).toHaveBeenCalledTimes(2));

    act(() => void client.setQueryData(useList.getKey(), { total: 3, offset: 0 }));

    const failure = new Error('no network');
    answer.mockRejectedValue(failure);
    await act(() => result.current.refetch());
    await waitFor(() => expect(onError.mock.calls).toEqual([[failure]]));
    expect(onSuccess).toHaveBeenCalledTimes(2);
    expect(onSettled.mock.calls).toEqual([
      [25, null],
      [25, null],
      [undefined, failure],
    ]);
  });
});
