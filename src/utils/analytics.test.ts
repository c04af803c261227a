import { logEvent, setCurrentScreen, setUserProperty } from './analytics';
import { appCallbacks } from './appCallbacks';

const mockSent: { service: string; path: string; body: Record<string, unknown> }[] = [];
jest.mock('@/platform/outsideService', () => ({
  outsideService: (service: string) => {
    const record = (path: string, body: Record<string, unknown>) => void mockSent.push({ service, path, body });
    return {
      isOn: true,
      read: async () => ({}),
      send: async (path: string, body: object) => record(path, { ...body }),
      sendInBackground: record,
    };
  },
}));

const flush = () => new Promise((resolve) => setTimeout(resolve, 20));
const servicesOf = (name: string) =>
  mockSent.filter(({ body }) => body.event === name || body.name === name).map(({ service }) => service);

beforeEach(async () => {
  await flush();
  mockSent.length = 0;
});

test('an event reaches every service as texts and numbers, the support chat only for what it follows', async () => {
  const properties: Record<string, unknown> = { warmup: true, minutes: 31, exercises: ['squat'], note: null };
  await logEvent('workout_complete', properties);
  await logEvent('workout_start');
  await flush();

  expect(servicesOf('workout_complete').sort()).toEqual(['engagement', 'product-analytics', 'support-chat', 'usage-analytics']);
  expect(servicesOf('workout_start').sort()).toEqual(['engagement', 'product-analytics', 'usage-analytics']);
  expect(properties).toEqual({ warmup: 'true', minutes: 31, exercises: '', note: '', easBundleId: expect.any(String) });
});

test('an event without a name goes nowhere', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  await logEvent('');
  await flush();
  expect(warn).toHaveBeenCalledWith('Event name is empty');
  expect(mockSent).toEqual([]);
  warn.mockRestore();
});

test('a property of the member joins later events, and the support chat only while she is signed in', async () => {
  setUserProperty('workout_mode', 'guided');
  setCurrentScreen('Homepage');
  await flush();
  expect(mockSent.find(({ body }) => body.event === 'screen_viewed')?.body.properties).toMatchObject({
    workout_mode: 'guided',
    screenName: 'Homepage',
  });
  expect(mockSent.some(({ service }) => service === 'support-chat')).toBe(false);

  appCallbacks.isSignedIn = () => true;
  setUserProperty('workout_mode', 'advanced');
  await flush();
  expect(mockSent.find(({ service }) => service === 'support-chat')?.body.customAttributes).toEqual({
    workout_mode: 'advanced',
  });
});
