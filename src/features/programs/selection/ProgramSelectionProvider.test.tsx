import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { queryClient } from '@/api/queryClient';
import { startTestServer, refused, type ReceivedRequest } from '@/api/testServer';
import { keyValueStorage } from '@/platform/keyValueStorage';
import { useAuthStore } from '@/store/modules/auth';
import { useProfileStore } from '@/store/modules/userProfile';
import { ProgramSelectionProvider } from './ProgramSelectionProvider';
import { useProgramSelection } from './useProgramSelection';

let mockParams: object | undefined;
jest.mock('@react-navigation/native', () => ({
  useRoute: () => ({ params: mockParams }),
}));

type Filters = { programIds?: string[]; excludedProgramIds?: string[]; type: string };

const program = (id: string, ...group: string[]) => ({
  id,
  programVariationGroup: { programs: group.map((each) => ({ id: each })) },
});
const page = (...data: object[]) => ({ data: { programs: { limit: 10, offset: 0, total: 0, data } } });
const GetPrograms = ({ variables }: ReceivedRequest) => {
  const { programIds, type } = variables?.filters as Filters;
  if (type === 'PERSONAL') return page();
  return programIds ? page(program('mine', 'mine', 'mine-4')) : page(program('other', 'other'));
};

let requests: ReceivedRequest[];
const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>
    <ProgramSelectionProvider>{children}</ProgramSelectionProvider>
  </QueryClientProvider>
);
async function open(answers: Parameters<typeof startTestServer>[0] = {}) {
  requests = startTestServer({
    GetProgramTags: () => ({ data: { programTags: { data: [] } } }),
    GetProgramsCount: () => ({ data: { programs: { total: 4 } } }),
    GetPrograms,
    ...answers,
  });
  return (await renderHook(useProgramSelection, { wrapper })).result;
}
const askedFilters = () =>
  requests.filter(({ operation }) => operation === 'GetPrograms').map(({ variables }) => variables?.filters as Filters);
const mainRequests = () => askedFilters().filter(({ type, programIds }) => type === 'REGULAR' && !programIds);

beforeEach(async () => {
  await keyValueStorage.setItem('programSelectionTutorialSeen', 'true');
  mockParams = undefined;
  queryClient.clear();
  queryClient.setDefaultOptions({ queries: { ...queryClient.getDefaultOptions().queries, retry: false } });
  useAuthStore.setState({ connected: true });
  useProfileStore.setState({ activeProgramId: 'mine' });
});
afterEach(() => act(async () => queryClient.clear()));

test('her own programme comes first, and its group not again', async () => {
  const list = await open();
  await waitFor(() => expect(list.current.items.map(({ id }) => id)).toEqual(['mine', 'other']));
  expect(mainRequests()).toEqual([expect.objectContaining({ excludedProgramIds: ['mine', 'mine-4'] })]);
});

test('without a programme of her own the list starts at once', async () => {
  useProfileStore.setState({ activeProgramId: null });
  const list = await open();
  await waitFor(() => expect(list.current.items.map(({ id }) => id)).toEqual(['other']));
  expect(askedFilters().some(({ programIds }) => programIds)).toBe(false);
});

test('where her own programme fails the list waits, and the failure can be told', async () => {
  const list = await open({
    GetPrograms: (request) => ((request.variables?.filters as Filters).programIds ? refused(500) : GetPrograms(request)),
  });
  await waitFor(() => expect(list.current.activeProgramQuery.isError).toBe(true));
  expect(mainRequests()).toEqual([]);
});

test('a guest has no order by progress; a route can ask for an order and a tag', async () => {
  useAuthStore.setState({ connected: false });
  mockParams = { defaultMenuItemKey: 'completionPercentage', defaultTag: 'strength' };
  const list = await open();
  expect(list.current.sortMethod).toEqual({ property: 'createdAt', order: 'DESC' });
  expect(list.current.selectedTagId).toBe('strength');
  await waitFor(() => expect(list.current.items).toHaveLength(1));
});

test('the count asks nothing while nothing is filtered, and includes her own programme', async () => {
  const list = await open();
  expect(await list.current.countResultsFromChangedFilters({ levels: [] })).toBeNull();
  expect(await list.current.countResultsFromChangedFilters({ withoutEquipments: true })).toBe(4);
  const counts = requests.filter(({ operation }) => operation === 'GetProgramsCount');
  expect(counts).toHaveLength(1);
  expect(counts[0].variables?.filters).not.toHaveProperty('excludedProgramIds');
  await waitFor(() => expect(list.current.items).toHaveLength(2));
});
