import { QueryClientProvider } from '@tanstack/react-query';
import { act, render, screen, waitFor } from '@testing-library/react-native';

import { queryClient } from '@/api/queryClient';
import { startTestServer } from '@/api/testServer';
import { logClientEvent } from '../../logClientEvent';
import { CoachsFeedbackList } from './CoachsFeedbackList';
import { ExerciseFormSubmissionFeedback } from './ExerciseFormSubmissionFeedback';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({}),
  useIsFocused: () => true,
  useFocusEffect: () => undefined,
  useRoute: () => ({ params: { exerciseFormTaskId: 'task', exerciseId: 'lunge' } }),
}));
jest.mock('@/platform/webPage', () => ({ WebPage: () => null }));
jest.mock('../../logClientEvent', () => ({ logClientEvent: jest.fn() }));

const notification = { id: 'new' };
const taskWith = (coachFeedback: object) => ({
  id: 'task',
  exercise: null,
  submission: { id: 'sent', videos: null, coachFeedback: { videos: null, ...coachFeedback } },
});
const noteWith = (coachFeedback: object) => ({ id: 'note', exerciseFormTasks: [taskWith(coachFeedback)] });

test.each([
  ['one task', 1, ExerciseFormSubmissionFeedback],
  // The list doesn't know which feedback is unread. It can be that on another exercise.
  ['all tasks of an exercise', 0, CoachsFeedbackList],
])('a look at the feedback on %s marks it as read, and is reported %d times', async (_, count, Page) => {
  const requests = startTestServer({
    GetExerciseFormTask: () => ({ data: { exerciseFormTask: taskWith({ note: 'Slower.', notification }) } }),
    FindManyExerciseFormTasks: () => ({ data: { exerciseFormTasks: [taskWith({ note: 'Slower.' })] } }),
    FindCoachingNotesNotificationSummary: () => ({ data: { publishedCoachingNotes: { notes: [noteWith({ notification })] } } }),
    NotificationsMarkAsRead: () => ({ data: { markAsRead: { affectedRows: 1 } } }),
    FindLatestPublishedCoachingNoteSummary: () => ({ data: { latestPublishedCoachingNote: null } }),
  });
  jest.mocked(logClientEvent).mockClear();
  const { unmount } = render(
    <QueryClientProvider client={queryClient}>
      <Page />
    </QueryClientProvider>,
  );
  await screen.findByText('Slower.');
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  unmount();
  await waitFor(() => expect(requests.map(({ operation }) => operation)).toContain('NotificationsMarkAsRead'));
  expect(logClientEvent).toHaveBeenCalledTimes(count);
  queryClient.clear();
});

test('a film that the backend still prepares is asked for until it is ready', async () => {
  jest.useFakeTimers();
  let url: string | null = null;
  const requests = startTestServer({
    GetExerciseFormTask: () => ({
      data: { exerciseFormTask: { id: 'task', submission: { id: 'sent', videos: [{ position: 0, video: { url } }] } } },
    }),
  });
  const countAfter = async (milliseconds: number) => {
    await act(() => jest.advanceTimersByTimeAsync(milliseconds));
    return requests.filter(({ operation }) => operation === 'GetExerciseFormTask').length;
  };
  render(
    <QueryClientProvider client={queryClient}>
      <ExerciseFormSubmissionFeedback />
    </QueryClientProvider>,
  );
  expect(await countAfter(1000)).toBe(1);
  url = 'https://films/lunge.mp4';
  expect(await countAfter(5000)).toBe(2);
  expect(await countAfter(60_000)).toBe(2);
  screen.unmount();
  queryClient.clear();
});
