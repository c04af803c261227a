import { useRoute } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { startTestServer } from '@/api/testServer';
import { DialogProvider } from '@/components/dialogs/DialogProvider';
import { I18n } from '@/localisation/I18n';
import { useFavoritesStore } from '@/store/modules/favorites';
import { logEvent } from '@/utils/analytics';
import { WorkoutThumbnail } from './WorkoutThumbnail';

const mockDispatch = jest.fn();
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ dispatch: mockDispatch }),
  useRoute: jest.fn(() => ({ params: undefined })),
}));
jest.mock('@/utils/analytics', () => ({ logEvent: jest.fn(async () => undefined) }));
jest.useFakeTimers();

const workout = {
  id: 'w1',
  type: 'GENERIC' as const,
  level: 2,
  categories: [],
  actualDuration: 0,
  estimatedDuration: 25,
  equipments: [],
  image: null,
  translations: { title: 'Strong legs' },
};
const withEquipment = ['Mat', 'Chair'].map((name) => ({ equipment: { translations: { name } } }));

const frame = { x: 0, y: 0, width: 390, height: 844 };
const insets = { top: 0, right: 0, bottom: 0, left: 0 };
const show = (change: object = {}, historyItem?: { createdAt: string }) =>
  render(
    <SafeAreaProvider initialMetrics={{ frame, insets }}>
      <DialogProvider>
        <WorkoutThumbnail workout={{ ...workout, ...change }} historyItem={historyItem} />
      </DialogProvider>
    </SafeAreaProvider>,
  );

beforeEach(() => {
  I18n.locale = 'en-US';
  jest.clearAllMocks();
});

test.each([
  [{}, ['25m', 'None'], ['Int']],
  [{ actualDuration: 31, equipments: withEquipment }, ['31m', 'Mat, Chair'], ['25m']],
  [{ type: 'VIDEO', estimatedDuration: null }, ['Follow along', 'None'], ['0m']],
  [{ type: 'RECOVERY' }, ['25m', 'Int'], ['None']],
])('a card of %j tells %j', (change, told, untold) => {
  show(change);
  for (const text of told) screen.getByText(text);
  for (const text of untold) expect(screen.queryByText(text)).toBeNull();
});

test.each([
  ['en-US', 'Completed', 'Apr 9, 2026'],
  ['zh-TW', '已完成', '2026年4月9日'],
] as const)('a finished workout tells when, in %s', (locale, completed, date) => {
  I18n.locale = locale;
  show({}, { createdAt: '2026-04-09T10:00:00' });
  screen.getByText(completed);
  screen.getByText(date);
});

test.each([
  ['an article', { article: {} }, [['article_workout_press']]],
  ['elsewhere', { category: 'x' }, []],
])('a press opens the workout; from %s the events are right', (_, params, events) => {
  jest.mocked(useRoute).mockReturnValue({ key: 'k', name: 'n', params });
  show();
  fireEvent.press(screen.getByText('Strong legs'));
  expect(mockDispatch.mock.calls[0][0].payload).toMatchObject({
    name: 'Workout',
    params: { workoutId: 'w1', workoutOrigin: 'discoverWorkout' },
  });
  expect(jest.mocked(logEvent).mock.calls).toEqual(events);
});

test('a press on the heart leaves the workout closed', async () => {
  useFavoritesStore.setState({ workoutIds: [] });
  startTestServer({ AddFavoriteWorkout: () => ({ data: { addFavoriteWorkout: { id: 'w1' } } }) });
  show();
  fireEvent.press(screen.getByTestId('favorite-workout-w1'));
  await act(() => jest.advanceTimersByTimeAsync(100));
  expect(useFavoritesStore.getState().workoutIds).toEqual(['w1']);
  expect(mockDispatch).not.toHaveBeenCalled();
});
