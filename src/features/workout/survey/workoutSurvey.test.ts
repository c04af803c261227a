import { requestGraphQL } from '@/api/graphql';
import { createWorkoutSurvey, type SurveyOptions } from './workoutSurvey';

jest.mock('@/api/graphql', () => ({ requestGraphQL: jest.fn() }));
jest.mock('@/utils/analytics', () => ({ logEvent: jest.fn() }));

const request = jest.mocked(requestGraphQL);
const sent = () => request.mock.calls.map(([, variables]) => (variables as { workoutSurvey: object }).workoutSurvey);
const settle = () => new Promise((resolve) => setTimeout(resolve, 0));

const inPage = (options: Partial<SurveyOptions> = {}) =>
  createWorkoutSurvey({ from: 'workout_completion_flow', workoutId: 'legs', saveOnEachTouch: true, ...options });

beforeEach(() => {
  request.mockReset();
  request.mockResolvedValue({ createWorkoutSurvey: { id: 'survey' } } as never);
});

test('what she rates before the history exists is sent when it does, once', async () => {
  const survey = inPage();
  survey.setExertionRating(1);
  await settle();
  expect(sent()).toEqual([]);
  survey.setWorkoutHistoryId('history');
  survey.setWorkoutHistoryId('history');
  await settle();
  expect(sent()).toEqual([expect.objectContaining({ workoutHistoryId: 'history', exertionRating: 1 })]);
});

test('quick touches make one record, then one change with the newest ratings; taking one back sends null', async () => {
  const survey = inPage({ workoutHistoryId: 'history' });
  survey.setExertionRating(1);
  survey.setExertionRating(2);
  survey.setWorkoutRating(4);
  await settle();
  expect(sent()).toEqual([
    expect.objectContaining({ workoutId: 'legs', exertionRating: 1 }),
    { id: 'survey', exertionRating: 2, workoutRating: 4 },
  ]);
  survey.setExertionRating(null);
  await settle();
  expect(sent().at(-1)).toEqual({ id: 'survey', exertionRating: null, workoutRating: 4 });
});

test('a stored survey is changed, never made anew; one that was never rated is not sent', async () => {
  const stored = inPage({ workoutHistoryId: 'history', initialFields: { id: 'old', exertionRating: 0 } });
  stored.setWorkoutRating(5);
  inPage({ workoutHistoryId: 'history' }).setWorkoutRating(null);
  await settle();
  expect(sent()).toEqual([{ id: 'old', exertionRating: 0, workoutRating: 5 }]);
});

test('a confirmed save that fails says so, also to a second press; the next one tries the same creation again', async () => {
  request.mockRejectedValueOnce(new Error('offline'));
  const survey = createWorkoutSurvey({ from: 'quit_workout_flow', workoutId: 'legs' });
  survey.setWorkoutRating(3);
  const presses = [survey.save(), survey.save()];
  await expect(Promise.allSettled(presses)).resolves.toMatchObject([{ status: 'rejected' }, { status: 'rejected' }]);
  await survey.save();
  expect(sent()).toHaveLength(2);
  const [first, second] = request.mock.calls.map(([, , options]) => options?.idempotencyKey);
  expect(first).toEqual(expect.any(String));
  expect(second).toBe(first);
});
