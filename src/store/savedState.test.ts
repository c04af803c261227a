import { startTestServer } from '@/api/testServer';
import { readAccessToken, removeTokens } from '@/api/tokens';
import { keyValueStorage } from '@/platform/keyValueStorage';
import { secureStorage } from '@/platform/secureStorage';
import { captureException } from '@/utils/analytics';
import { PIN_PAD_KEYS } from '@/utils/pinCode';
import { copyLegacyState } from './legacyState';
import { useAuthStore } from './modules/auth';
import { useFavoritesStore } from './modules/favorites';
import { useOnboardingStore } from './modules/onboarding';
import { useRemindersStore } from './modules/reminders';
import { useProfileStore } from './modules/userProfile';
import { useSettingsStore } from './modules/userSettings';

jest.mock('@/utils/analytics');

const save = (name: string, state: object, version: number) => keyValueStorage.setItem(name, JSON.stringify({ state, version }));

beforeEach(async () => {
  jest.mocked(captureException).mockClear();
  await removeTokens();
});

test('secrets that older versions kept in the clear move to secure storage', async () => {
  await save('authStorage', { connected: true, accessToken: 'a', refreshToken: 'r' }, 2);
  await save('userProfileStorage', { id: 'm', credentials: { pinCode: '4711', intercomHashIOS: 'h' } }, 6);
  await Promise.all([useAuthStore.persist.rehydrate(), useProfileStore.persist.rehydrate()]);

  expect(useAuthStore.getState()).toMatchObject({ connected: true, accessToken: 'a', refreshToken: 'r' });
  expect(await readAccessToken()).toBe('a');
  expect(await secureStorage.getItem(PIN_PAD_KEYS.pinCode)).toBe('4711');
  expect(await keyValueStorage.getItem('authStorage')).not.toContain('"a"');
  expect(useProfileStore.getState().credentials).toMatchObject({ intercomHashIOS: 'h', pinCode: null });
  const plain = await keyValueStorage.getItem('userProfileStorage');
  expect(plain).toContain('"m"');
  expect(plain).not.toMatch(/4711|"h"/);
});

test("the support chat's tokens come back from secure storage", async () => {
  const credentials = { ...useProfileStore.getState().credentials, intercomJwtAndroid: 'chat-token' };
  useProfileStore.setState({ id: 'm', credentials });
  useProfileStore.setState({ id: 'n' });
  await new Promise((resolve) => setTimeout(resolve));
  expect(await keyValueStorage.getItem('userProfileStorage')).not.toContain('chat-token');
  await useProfileStore.persist.rehydrate();
  expect(useProfileStore.getState()).toMatchObject({ id: 'n', credentials });
});

test('a saved state that cannot be read never holds up the start', async () => {
  for (const text of ['{"state":', '"text"', '{"state":null,"version":1}', 'null']) {
    await keyValueStorage.setItem('userSettingsStorage', text);
    await useSettingsStore.persist.rehydrate();
    expect(useSettingsStore.persist.hasHydrated()).toBe(true);
    expect(useSettingsStore.getState().haptics).toBe(true);
  }
  expect(captureException).toHaveBeenCalledTimes(1);
});

test('of a saved state with wrong types the rest is kept', async () => {
  useProfileStore.setState(useProfileStore.getInitialState(), true);
  await save('userProfileStorage', { id: 'm', credentials: null, firstName: 7, role: {}, birthDate: '-271821-04-20' }, 6);
  await save('userSettingsStorage', { locale: 'xx', haptics: false, triedWorkoutModes: null }, 5);
  await save('favoritesStorage', { workoutIds: ['w', 3], articleIds: 'a' }, 1);
  await save('reminders-storage', { reminders: { foodJournalReminder: { enabled: true, times: 5 } } }, 3);
  await Promise.all(
    [useProfileStore, useSettingsStore, useFavoritesStore, useRemindersStore].map(({ persist }) => persist.rehydrate()),
  );
  const { credentials, ...profile } = useProfileStore.getState();
  expect(profile).toMatchObject({ id: 'm', firstName: null, role: null, birthDate: null });
  expect(credentials.pinCode).toBeNull();
  expect(useSettingsStore.getState()).toMatchObject({
    locale: null,
    haptics: false,
    triedWorkoutModes: { immersive: true },
  });
  expect(useFavoritesStore.getState()).toMatchObject({ workoutIds: ['w'], articleIds: [] });
  expect(useRemindersStore.getState().reminders.foodJournalReminder).toEqual({
    enabled: true,
    times: [{ hour: 18, minute: 0 }],
  });
});

test('an older profile loads without a connection', async () => {
  startTestServer({ GetSelfUser: () => 'connection lost' });
  await save('userProfileStorage', { id: 'm', firstName: 'Anna' }, 4);
  await useProfileStore.persist.rehydrate();
  expect(useProfileStore.getState().firstName).toBe('Anna');
  expect(captureException).toHaveBeenCalledWith(expect.anything(), 'user-profile-migration');
});

test.each([
  [1, { workoutGuidedMode: false }, { workoutMode: 'advanced', measurementUnits: 'imperial' }],
  [1, { workoutGuidedMode: true }, { workoutMode: 'guided', shouldDisplayNewFeatureBanner: true }],
  [3, { workoutMode: 'guided' }, { workoutMode: 'guided', measurementUnits: 'imperial' }],
  [4, { measurementUnits: 'metric' }, { measurementUnits: 'metric' }],
])('settings of version %i with %j become %j', async (version, saved, expected) => {
  await save('userSettingsStorage', { unitSystem: 'imperial', ...saved }, version);
  await useSettingsStore.persist.rehydrate();
  expect(useSettingsStore.getState()).toMatchObject(expected);
});

test('the measurement reminder of older versions comes together from three stores', async () => {
  await save('userSettingsStorage', { measurementTrackingNotifications: true }, 5);
  const measurementTrackerReminder = { period: 'week', days: [0, 3], times: [], enabled: false };
  await save('reminders-storage', { reminders: { measurementTrackerReminder } }, 2);
  await useRemindersStore.persist.rehydrate();
  expect(useRemindersStore.getState()).toMatchObject({
    _hasHydrated: true,
    reminders: { measurementTrackerReminder: { enabled: true, days: [0, 3] } },
  });
});

describe('the state of the first versions', () => {
  const saveLegacy = (userProfile: object, others: object = {}) =>
    keyValueStorage.setItem('persist:root', JSON.stringify({ userProfile: JSON.stringify(userProfile), ...others }));

  test('is copied once', async () => {
    await saveLegacy(
      { id: 'm', workoutGuidedMode: true, workoutMode: 'advanced', haptics: false, onboardingMatchingAnswers: '{' },
      { auth: '{"connected":true}', favorites: '{"workout":["w"]}' },
    );
    useOnboardingStore.setState({ onboardingMatchingAnswers: { programGoal: 'getToned' } });
    await copyLegacyState();
    expect(useAuthStore.getState().connected).toBe(true);
    expect(useProfileStore.getState().id).toBe('m');
    expect(useSettingsStore.getState()).toMatchObject({ workoutMode: 'guided', haptics: false });
    expect(useFavoritesStore.getState()).toMatchObject({ workoutIds: ['w'], recipeIds: [] });
    expect(useOnboardingStore.getState().onboardingMatchingAnswers).toEqual({ programGoal: 'getToned' });
    expect(await keyValueStorage.getItem('persist:root')).toBeNull();
  });

  test('replaces no default with nothing', async () => {
    useSettingsStore.setState({ workoutMode: 'immersive', workoutSounds: true });
    await saveLegacy({ id: 'm' });
    await copyLegacyState();
    expect(useSettingsStore.getState()).toMatchObject({ workoutMode: 'immersive', workoutSounds: true });
  });

  test('may be unreadable', async () => {
    await keyValueStorage.setItem('persist:root', 'not JSON');
    await expect(copyLegacyState()).resolves.toBeUndefined();
  });
});
