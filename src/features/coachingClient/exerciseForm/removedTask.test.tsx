import { QueryClientProvider } from '@tanstack/react-query';
import { render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';

import { queryClient } from '@/api/queryClient';
import { startTestServer } from '@/api/testServer';
import { I18n } from '@/localisation/I18n';
import { WeeklyTaskHistory } from '../weeklyTasks/WeeklyTaskHistory';
import { ExerciseFormSubmissionFeedback } from './feedback/ExerciseFormSubmissionFeedback';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({}),
  useIsFocused: () => true,
  useFocusEffect: () => undefined,
  useRoute: () => ({ params: { exerciseFormTaskId: 'task', coachingNotesId: 'note' } }),
}));

jest.mock('@/platform/webPage', () => ({}));

afterEach(() => queryClient.clear());

const open = (page: ReactElement) => render(<QueryClientProvider client={queryClient}>{page}</QueryClientProvider>);

test('a link to the feedback on a task that the coach has removed opens an empty page', async () => {
  startTestServer({ GetExerciseFormTask: () => ({ data: { exerciseFormTask: null } }) });
  open(<ExerciseFormSubmissionFeedback />);
  expect(await screen.findByRole('header')).toBeOnTheScreen();
});

test('a week with a task for an exercise that no longer exists still opens', async () => {
  I18n.locale = 'en-US';
  const exerciseFormTasks = [{ id: 'task', exercise: null, submission: null }];
  startTestServer({ FindCoachingNote: () => ({ data: { coachingNote: { id: 'note', weekNumber: 5, exerciseFormTasks } } }) });
  open(<WeeklyTaskHistory />);
  expect(await screen.findByText('Overdue')).toBeOnTheScreen();
});
