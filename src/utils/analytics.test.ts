import { engagement } from '@/platform/engagement';
import { supportChat } from '@/platform/supportChat';
import { logEvent, setCurrentScreen, setUserProperty } from './analytics';
import { appCallbacks } from './appCallbacks';

interface Message {
  event?: string;
  name?: string;
  properties?: object;
  Identity?: string;
}

const mockSent: { service: string; body: Message }[] = [];
jest.mock('@/platform/serviceAccess', () => ({ accessToService: () => ({ address: 'https://services.example', key: '' }) }));
jest.mock('./envVars', () => ({ getEnvironmentVariable: () => 'set' }));
jest.mock('@/platform/outbox', () => ({
  ...jest.requireActual('@/platform/outbox'),
  createOutbox: ({ storageKey }: { storageKey: string }) => ({
    add: ({ body, payload }: Record<'body' | 'payload', Message>) =>
      void mockSent.push({ service: storageKey, body: body ?? payload }),
  }),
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

  expect(servicesOf('workout_complete').sort()).toEqual([
    'outbox-engagement',
    'outbox-support-chat',
    'outbox-usage-analytics',
    'product-analytics-track',
  ]);
  expect(servicesOf('workout_start').sort()).toEqual(['outbox-engagement', 'outbox-usage-analytics', 'product-analytics-track']);
  expect(properties).toEqual({ warmup: 'true', minutes: 31, exercises: '', note: '', easBundleId: expect.any(String) });
});

test('the engagement service hears of a sign-in after the events before it, even if they had to wait', async () => {
  await logEvent('workout_complete');
  await engagement.logIn({ Name: 'Odile', Identity: 'odile', Email: null });
  await logEvent('app_launch');
  const messages = mockSent
    .filter(({ service }) => service === 'outbox-engagement')
    .map(({ body }) => body.name ?? body.Identity);
  expect(messages).toEqual(['workout_complete', 'odile', 'app_launch']);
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
  const updateUser = jest.spyOn(supportChat, 'updateUser').mockResolvedValue();
  setUserProperty('workout_mode', 'guided');
  setCurrentScreen('Homepage');
  await flush();
  expect(mockSent.find(({ body }) => body.event === 'screen_viewed')?.body.properties).toMatchObject({
    workout_mode: 'guided',
    screenName: 'Homepage',
  });
  expect(updateUser).not.toHaveBeenCalled();

  appCallbacks.isSignedIn = () => true;
  setUserProperty('workout_mode', 'advanced');
  expect(updateUser).toHaveBeenCalledWith({ customAttributes: { workout_mode: 'advanced' } });
});
