import { QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import '@/api/graphql';
import { queryClient } from '@/api/queryClient';
import { startTestServer } from '@/api/testServer';
import { HistoryTab } from './HistoryTab';

jest.mock('@react-navigation/native', () => ({ ...jest.requireActual('@react-navigation/native'), useNavigation: () => ({}) }));

const task = { id: 'task', exercise: { id: 'plank', translations: { title: 'Plank' } }, submission: { id: 'sent' } };
const note = (weekNumber: number) => ({
  id: `week-${weekNumber}`,
  weekNumber,
  date: `2026-01-${weekNumber}T00:00:00.000Z`,
  exerciseFormTasks: [task],
});

test('both views of the history come to their end together, and ask for one page', async () => {
  jest.useFakeTimers();
  const requests = startTestServer({
    FindCoachingNotes: async ({ variables }) => {
      await new Promise((resolve) => setTimeout(resolve, 100));
      const { offset } = (variables as { params: { offset: number } }).params;
      return { data: { publishedCoachingNotes: { offset, total: 12, notes: offset ? [] : [note(28), note(21)] } } };
    },
  });
  render(
    <QueryClientProvider client={queryClient}>
      <HistoryTab isActive />
    </QueryClientProvider>,
  );
  await act(() => jest.advanceTimersByTimeAsync(1000));
  for (const row of [/21/, 'Plank']) fireEvent(screen.getAllByText(row, { includeHiddenElements: true })[0], 'endReached');
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(requests.map(({ variables }) => (variables as { params: { offset: number } }).params.offset)).toEqual([0, 10]);
  queryClient.clear();
  jest.useRealTimers();
});
