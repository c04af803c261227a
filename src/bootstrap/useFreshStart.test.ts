import { act, renderHook } from '@testing-library/react-native';
import { getCalendars } from 'expo-localization';

import { receiveLink } from '@/navigation/deepLinks/linkInbox';
import { appState } from '@/platform/appState';
import { restartApp } from '@/platform/restart';
import { useUploadManager } from '@/store/modules/uploadManager';
import { useFreshStart } from './useFreshStart';

let mockPages: string[];
jest.mock('@/navigation/navigationRef', () => ({
  navigationRef: {
    isReady: () => true,
    getRootState: () => ({ routeNames: ['Landing'], routes: mockPages.map((name) => ({ name })) }),
  },
}));
jest.mock('@/navigation/deepLinks/handleDeepLink', () => ({ handleDeepLink: () => undefined }));
jest.mock('@/platform/restart', () => ({ restartApp: jest.fn(async () => undefined) }));
jest.mock('expo-localization', () => ({ getCalendars: jest.fn() }));

const sendFilm = () => useUploadManager.getState().addUpload({ id: 'film' });

test.each<[string, string, string[], (() => void) | undefined, number]>([
  ['at home', 'America/Los_Angeles', ['TabNavigator'], undefined, 1],
  ['at home, in the same zone', 'Asia/Taipei', ['TabNavigator'], undefined, 0],
  ['among her meals', 'America/Los_Angeles', ['TabNavigator', 'FoodJournal'], undefined, 1],
  ['in a form', 'America/Los_Angeles', ['TabNavigator', 'FoodJournal', 'FoodJournalForm'], undefined, 0],
  ['in a workout', 'America/Los_Angeles', ['TabNavigator', 'Workout'], undefined, 0],
  ['while a film is on its way', 'America/Los_Angeles', ['TabNavigator'], sendFilm, 0],
  ['by a link', 'America/Los_Angeles', ['TabNavigator'], () => receiveLink('veza://foodJournal'), 0],
])('after a journey she returns %s', async (_, timeZone, pages, arrive, restarts) => {
  jest.useFakeTimers();
  jest.mocked(restartApp).mockClear();
  const onChange = jest.spyOn(appState, 'onChange').mockClear();
  const setZone = (zone: string) => jest.mocked(getCalendars).mockReturnValue([{ timeZone: zone }] as never);
  useUploadManager.setState({ processingUploads: [] });
  mockPages = pages;
  setZone('Asia/Taipei');
  renderHook(useFreshStart);

  setZone(timeZone);
  onChange.mock.calls.forEach(([listener]) => listener('active'));
  arrive?.();
  await act(() => jest.advanceTimersByTimeAsync(5000));
  expect(restartApp).toHaveBeenCalledTimes(restarts);
});
