import { act, renderHook } from '@testing-library/react-native';

import { storeReview } from '@/platform/storeReview';
import { useWorkoutStore } from '../../workoutSession';
import { useWorkoutCompletion } from './useWorkoutCompletion';

let mockParams: { from: string; closedNavigationState?: object };
let mockWorkoutsDone: number | undefined;
const mockNavigation = {
  goBack: jest.fn(),
  reset: jest.fn(),
  addListener: (_: string, tell: () => void) => {
    queueMicrotask(tell);
    return () => undefined;
  },
};
jest.mock('@react-navigation/native', () => ({
  useNavigation: () => mockNavigation,
  useRoute: () => ({ params: mockParams }),
  useIsFocused: () => true,
}));
jest.mock('@/definitions/graphql/generated', () => ({
  ...jest.requireActual('@/definitions/graphql/generated'),
  useUserWorkoutsDoneAllTimeQuery: (_: unknown, { enabled }: { enabled: boolean }) => ({
    isFetchedAfterMount: enabled,
    data: { userStats: { numberOfWorkoutDone: mockWorkoutsDone } },
  }),
}));
jest.mock('@/platform/storeReview', () => ({ storeReview: { ask: jest.fn() } }));
jest.mock('@/platform/audio', () => require('../../sound/testAudio'));
const ask = jest.mocked(storeReview.ask);

beforeEach(() => {
  jest.clearAllMocks();
  ask.mockResolvedValue(true);
  mockParams = { from: 'workout', closedNavigationState: { routes: [{ name: 'Program' }] } };
  useWorkoutStore.setState({ workoutHistoryId: 'history' });
});

async function leave(by: 'close' | 'closeAndDisplaySurvey') {
  const openSurvey = jest.fn();
  const { result } = renderHook(() => useWorkoutCompletion(openSurvey));
  await act(async () => result.current[by]());
  return { survey: openSurvey.mock.calls.length, review: ask.mock.calls.length };
}

test.each([
  [2, 'closeAndDisplaySurvey', { survey: 0, review: 1 }],
  [2, 'close', { survey: 0, review: 1 }],
  [3, 'closeAndDisplaySurvey', { survey: 1, review: 0 }],
  [3, 'close', { survey: 0, review: 0 }],
  [undefined, 'closeAndDisplaySurvey', { survey: 1, review: 0 }],
] as const)('after %s workouts, %s is followed by %o', async (workoutsDone, by, expected) => {
  mockWorkoutsDone = workoutsDone;
  expect(await leave(by)).toEqual(expected);
  expect(mockNavigation.reset).toHaveBeenCalledWith(mockParams.closedNavigationState);
  expect(useWorkoutStore.getState().workoutHistoryId).toBeNull();
});

test('where the store fails to ask, the survey that was offered comes', async () => {
  mockWorkoutsDone = 2;
  ask.mockRejectedValue(new Error('no store'));
  expect(await leave('closeAndDisplaySurvey')).toEqual({ survey: 1, review: 1 });
});

test('a page opened from the history only goes back', async () => {
  mockParams = { from: 'history' };
  expect(await leave('closeAndDisplaySurvey')).toEqual({ survey: 0, review: 0 });
  expect(mockNavigation.goBack).toHaveBeenCalledTimes(1);
  expect(useWorkoutStore.getState().workoutHistoryId).toBe('history');
});
